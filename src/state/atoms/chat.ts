import { atom } from 'jotai';

import type { AlarmSetting } from '@/records/alarm';
import type { ChatListEntry, ChatRoom, UnreadChatMessages } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';

import { recordsAtom, rooms } from '../records';
import { keptAtom, sharedAtom } from '../sharedAtom';

export const ChatRoomListState = recordsAtom<ChatListEntry[]>('ChatRoomListState', rooms, []);
/** The room that is open. */
export const ChatRoomState = recordsAtom<ChatRoom>('ChatRoomState', rooms);
export const UnreadChatMessageState = sharedAtom<UnreadChatMessages>('UnreadChatMessageState');

export const AlarmStatusState = keptAtom<AlarmSetting[]>(
  'AlarmStatusState',
  'the chat tab empties and loads it',
  [],
);
export const AlarmStatusSelector = atom((get) => ({
  pushChatAlarm: get(AlarmStatusState).find(({ alarmType }) => alarmType === 'chat'),
}));

export type MatchingGuideStatus = 'need_payment' | 'wait_request' | 'wait_payment' | 'completed';

/** How far the deal of the open room has come, as the tutor and as the parent see it. */
export const ChatRoomWithRequestMatchingGuideState = sharedAtom<MatchingGuideStatus>(
  'ChatRoomWithRequestMatchingGuideState',
);
export const ChatRoomWithTutorMatchingGuideState = sharedAtom<MatchingGuideStatus>(
  'ChatRoomWithTutorMatchingGuideState',
);

export const EscorwChatModalShowState = sharedAtom<{
  show?: boolean;
  onceNotAgree?: boolean;
}>('EscorwChatModalState');
export const chatRoomSettingModalState = sharedAtom<boolean>('chatRoomSettingModalState', false);

/** Payment requests that a later request has replaced. */
export const chatRoomCanceledTransactionState = keptAtom<
  (Partial<EscrowTransaction> & Pick<EscrowTransaction, 'id'>)[]
>('chatRoomCanceledTransactionState', 'each room brings its own when it opens');
