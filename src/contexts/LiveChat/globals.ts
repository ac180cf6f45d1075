import type { ChatRoom, UnreadChatMessages } from '@/records/chat';
import type { Id } from '@/utils/ids';

type Change<Value> = (current: Value) => Value;

/** What push messages change without a screen: `set` is there once a screen shows the value. */
export const GlobalUnreadMessages: {
  value?: UnreadChatMessages;
  set?: (change: Change<UnreadChatMessages | undefined>) => void;
} = {};

export const GlobalRoomList: {
  value?: ChatRoom[];
  set?: (change: Change<ChatRoom[]>) => void;
} = {};

/** The chat room that is open now. */
export const GlobalChatRoom: { id?: Id } = {};
