import { atom } from 'jotai';

import type { AlarmSetting } from '@/records/alarm';
import type { ChatRoom, UnreadChatMessages } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';

import { resettableAtom, sharedAtom } from '../sharedAtom';

export const ChatRoomListState = resettableAtom<ChatRoom[]>('ChatRoomListState', []);
/** The room that is open. */
export const ChatRoomState = resettableAtom<ChatRoom>('ChatRoomState');
export const UnreadChatMessageState = resettableAtom<UnreadChatMessages>('UnreadChatMessageState');

export const AlarmStatusState = sharedAtom<AlarmSetting[]>('AlarmStatusState', []);
export const AlarmStatusSelector = atom((get) => ({
  pushChatAlarm: get(AlarmStatusState).find(({ alarmType }) => alarmType === 'chat'),
}));

export type MatchingGuideStatus = 'need_payment' | 'wait_request' | 'wait_payment' | 'completed';

/** How far the deal of the open room has come, as the tutor and as the parent see it. */
export const ChatRoomWithRequestMatchingGuideState = resettableAtom<MatchingGuideStatus>(
  'ChatRoomWithRequestMatchingGuideState',
);
export const ChatRoomWithTutorMatchingGuideState = resettableAtom<MatchingGuideStatus>(
  'ChatRoomWithTutorMatchingGuideState',
);

export const EscorwChatModalShowState = resettableAtom<{
  show?: boolean;
  onceNotAgree?: boolean;
}>('EscorwChatModalState');
export const chatRoomSettingModalState = resettableAtom<boolean>(
  'chatRoomSettingModalState',
  false,
);

/** Payment requests that a later request has replaced. */
export const chatRoomCanceledTransactionState = sharedAtom<
  (Partial<EscrowTransaction> & Pick<EscrowTransaction, 'id'>)[]
>('chatRoomCanceledTransactionState');
