import type { JobOffer } from '@/records/academy';
import type { ChatModuleType, ChatRoom } from '@/records/chat';
import type { Id } from '@/utils/ids';

export interface ChatRoomParams {
  roomId: Id;
  /** The job that an academy's room is about; any other room has none. */
  jobOfferId?: Id;
  /** The step to begin with: registering the deal, or telling how the consultation goes. */
  open?: 'matching' | 'progress';
  /** Shown until the room is loaded. */
  room?: ChatRoom;
  jobOffer?: JobOffer;
  apply_type?: string;
  apply_at?: string;
  /** Runs after the member has left the room for good. */
  onChatExit?: () => void;
  /** Runs after the other member was blocked. */
  onBlockExit?: () => void;
}

export interface LastChatRoomParams {
  roomId: Id;
}

export interface ManageChatListParams {
  moduleType?: ChatModuleType;
}

export interface BlockedUserParams {
  /** The chat list that shows the rooms again. */
  needChatRefetchModulType?: ChatModuleType;
}
