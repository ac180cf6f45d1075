import type { ChatRoom } from '@/records/chat';
import { ChatRoomState } from '@/state/atoms/chat';
import { rooms } from '@/state/records';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

import { takeRows } from './answers';
import { changeConversation } from './conversations';
import { GlobalChatRoom } from './globals';
import { withNoneUnread } from './reading';
import { isSameRoom, keyOf, type RoomName } from './roomName';

/** Shows what is known of a room until it is loaded. */
export function openRoom(name: RoomName, initRoom?: ChatRoom, onNews?: () => void) {
  const [row] = initRoom ? takeRows([initRoom]) : [];
  const known = rooms.get(keyOf(name)) ?? row;
  if (known) store.set(ChatRoomState, known);
  GlobalChatRoom.id = name.id;
  GlobalChatRoom.onNews = onNews;
}

export function leaveRoom(name: RoomName) {
  if (isSameRoom(store.get(ChatRoomState), name)) store.set(ChatRoomState, undefined);
  if (sameId(GlobalChatRoom.id, name.id)) GlobalChatRoom.id = undefined;
}

/** Somebody looks at a room, until the returned function is called: by then it is read. */
export function readRoom(name: RoomName, userId: Id) {
  GlobalChatRoom.inFront = name;
  return () => {
    if (GlobalChatRoom.inFront === name) GlobalChatRoom.inFront = undefined;
    changeConversation(name, (held) => withNoneUnread(held, userId));
  };
}
