import { atom } from 'jotai';

import type { ChatMessage } from '@/records/chat';
import { ChatRoomListState, ChatRoomState } from '@/state/atoms/chat';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

import { withReceived } from './conversation';
import { changeConversation, changeConversations, type ConversationChange } from './conversations';
import { GlobalChatRoom } from './globals';
import type { LiveChatConnection } from './LiveChatConnection';
import { withAllRead, withNoneUnread } from './reading';
import { dropRoom } from './roomChanges';
import { isSameRoom, keyOf, type RoomName, roomName } from './roomName';

/*
 * News of the chats are written down here, in `followPush.ts` and, where a server answers, in
 * `answers.ts`. Screens only read.
 */

/** Messages that come in a hurry change the lists together. */
const BATCH = 1000;

interface Heard {
  room: RoomName;
  message: ChatMessage;
}

/** The rooms with the latest words come first. */
const putFirst = atom(null, (get, set, heard: readonly Heard[]) => {
  const keys = [...new Set(heard.map(({ room }) => String(keyOf(room))).reverse())];
  const shown = get(ChatRoomListState);
  if (keys.every((key, i) => shown[i] && String(keyOf(shown[i])) === key)) return;
  set(ChatRoomListState, (list) => {
    const byKey = new Map(list.map((room) => [String(keyOf(room)), room]));
    const first = new Set(keys.flatMap((key) => byKey.get(key) ?? []));
    return [...first, ...list.filter((room) => !first.has(room))];
  });
});

/** In one step: what is worked out from both is so once. */
const takeMessages = atom(null, (get, set, heard: readonly Heard[], userId: Id) => {
  const changes = heard.map(({ room, message }): ConversationChange => [
    keyOf(room),
    (held) => {
      const next = withReceived(held, message);
      return isSameRoom(GlobalChatRoom.inFront, room) ? withNoneUnread(next, userId) : next;
    },
  ]);
  set(changeConversations, changes);
  set(putFirst, heard);
});

/** Follows the hub for a member until the returned function is called. */
export function followHub(connection: LiveChatConnection, userId: Id): () => void {
  const nameOf = (id: Id) => roomName(connection.getStatus().module ?? 'lesson', id);
  const tellRead = (id: Id) => connection.tell('ReadMessages', String(id), String(userId));

  const take = (heard: readonly Heard[]) => store.set(takeMessages, heard, userId);
  const waiting: Heard[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  function takeWaiting() {
    timer = waiting.length ? setTimeout(takeWaiting, BATCH) : undefined;
    if (waiting.length) take(waiting.splice(0));
  }
  function takeSoon(heard: Heard) {
    waiting.push(heard);
    if (timer === undefined) takeWaiting();
  }

  const stops = [
    connection.on('onMessageReceived', (message: ChatMessage) => {
      if (message?.roomId === undefined) return;
      const heard = { room: nameOf(message.roomId), message };
      if (!isSameRoom(GlobalChatRoom.inFront, heard.room))
        return void (message.userId !== undefined && takeSoon(heard));
      take([heard]);
      tellRead(heard.room.id);
    }),
    connection.on('onRoomJoined', () => {
      if (GlobalChatRoom.inFront) tellRead(GlobalChatRoom.inFront.id);
    }),
    connection.on('onMessageRead', (readerId?: Id) => {
      const room = store.get(ChatRoomState);
      if (!room || readerId === undefined) return;
      const read = sameId(readerId, userId) ? withNoneUnread : withAllRead;
      changeConversation(room, (held) => read(held, readerId));
    }),
    connection.on('onRoomRemoved', (roomId: Id) => {
      connection.tell('DisconnectRoom', String(roomId));
      dropRoom(nameOf(roomId));
    }),
  ];
  return () => {
    clearTimeout(timer);
    for (const stop of stops) stop();
  };
}
