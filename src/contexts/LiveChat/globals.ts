import { ChatRoomListState } from '@/state/atoms/chat';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

import { openHub } from './hub';
import { LiveChatConnection } from './LiveChatConnection';
import type { RoomName } from './roomName';
import { UnreadChatMessageState } from './unread';

/*
 * The chats for code outside the screens.
 */

/** The live connection. */
export const GlobalConnection = new LiveChatConnection(openHub);

/**
 * The chat room that is open now. `onNews` tells it that something has happened there. Only one
 * `inFront` of somebody's eyes reads its messages: another page may cover the open one.
 */
export const GlobalChatRoom: { id?: Id; onNews?: () => void; inFront?: RoomName } = {};

export const GlobalRoomList = {
  get value() {
    return store.get(ChatRoomListState);
  },
};

export const GlobalUnreadMessages = {
  get value() {
    return store.get(UnreadChatMessageState);
  },
};
