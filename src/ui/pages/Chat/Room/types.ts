import type { ReactNode } from 'react';

import type { JobOffer } from '@/records/academy';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { ChatRoomParams } from '../params';

/** What the page hands to the body of any room. */
export interface RoomBodyProps extends Pick<ChatRoomParams, 'open' | 'onChatExit' | 'onBlockExit'> {
  /** Until then the room is as a list knew it. */
  isLoaded: boolean;
  jobOffer?: JobOffer;
  /** Stands above the messages. */
  header?: ReactNode;
  showToast: ShowToast;
}
