import type { ChatListEntry, UnreadChatMessages } from '@/records/chat';
import type { Id } from '@/utils/ids';

import type { LiveChatConnectionState } from './LiveChatConnection';

type Change<Value> = (current: Value) => Value;

/** What push messages change without a screen: `set` is there once a screen shows the value. */
export const GlobalUnreadMessages: {
  value?: UnreadChatMessages;
  set?: (change: Change<UnreadChatMessages | undefined>) => void;
} = {};

export const GlobalRoomList: {
  value?: ChatListEntry[];
  set?: (change: Change<ChatListEntry[]>) => void;
} = {};

/** The live connection, for code outside the screens. */
export const GlobalConnection: { state: LiveChatConnectionState } = { state: 'Disconnected' };

/** The chat room that is open now. `onNews` tells it that something has happened there. */
export const GlobalChatRoom: { id?: Id; onNews?: () => void } = {};
