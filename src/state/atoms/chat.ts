/*
 * Shared state of the chat: the rooms, the one that is open, the alarm settings and the flag of
 * the settings modal. Rooms and alarms are tied to the stores in `../records`, the flag to none.
 */
import { atom } from 'jotai';

import type { AlarmSetting } from '@/records/alarm';
import type { ChatRoom } from '@/records/chat';
import type { EscrowTransaction } from '@/records/escrow';

import { alarms, recordsAtom, rooms } from '../records';
import { keptAtom, sharedAtom } from '../sharedAtom';

export const ChatRoomListState = recordsAtom<ChatRoom[]>('ChatRoomListState', rooms, []);
/** The room that is open. */
export const ChatRoomState = recordsAtom<ChatRoom>('ChatRoomState', rooms);

export const AlarmStatusState = recordsAtom<AlarmSetting[]>('AlarmStatusState', alarms, []);
/**
 * Works out the first setting of type 'chat' on read. `pushChatAlarm` is undefined while the list
 * has none, as at the start.
 */
export const AlarmStatusSelector = atom((get) => ({
  pushChatAlarm: get(AlarmStatusState).find(({ alarmType }) => alarmType === 'chat'),
}));

export const chatRoomSettingModalState = sharedAtom<boolean>('chatRoomSettingModalState', false);

/** Payment requests that a later request has replaced. */
export const chatRoomCanceledTransactionState = keptAtom<
  (Partial<EscrowTransaction> & Pick<EscrowTransaction, 'id'>)[]
>('chatRoomCanceledTransactionState', 'each room brings its own when it opens');
