import type { ChatModuleType, ChatRoom, UnreadChatMessages } from '@/records/chat';
import { ChatRoomListState, ChatRoomState } from '@/state/atoms/chat';
import { LoginUserIDState } from '@/state/atoms/session';
import { learnRecords, offers, rooms } from '@/state/records';
import { store } from '@/state/store';
import { sameId } from '@/utils/ids';

import { lastMessageId, silence, unsureKeys, withListed, withLoaded } from './conversation';
import {
  changeConversation,
  changeConversations,
  type Conversations,
  ConversationsState,
  getConversation,
} from './conversations';
import { GlobalChatRoom } from './globals';
import { unreadIn, withAnnounced, withMarks, withReadUpTo } from './reading';
import { isOfModule, isSameRoom, keyOf, moduleOf, type RoomName } from './roomName';
import { ToldRoomsState } from './unread';

/*
 * What the servers' answers tell of the chats. Of each room the record keeps who is there and what
 * they have agreed on; what is said and read lives in its conversation. Neither redraws the other.
 */

const recordOf = ({ messages: _, members, ...room }: ChatRoom): ChatRoom => ({
  ...room,
  members: members?.map(
    ({ lastReadMessageId: _mark, lastReadMessage: _message, ...member }) => member,
  ),
});

/** Takes up what rows tell of their talks, and gives their records. */
export function takeRows(rows: readonly ChatRoom[]): ChatRoom[] {
  store.set(
    changeConversations,
    rows.map(({ members, messages, ...room }) => [
      keyOf(room),
      (held) => withMarks(withAnnounced(withListed(held, messages), []), members),
    ]),
  );
  return rows.map(recordOf);
}

const timeOf = (room: ChatRoom) => {
  const time = getConversation(room).messages.at(-1)?.sentAt ?? room.createdAt;
  return time ? Date.parse(time) : Date.now();
};

/** Newest first; academy rooms stay in the server's order. */
const sorted = (list: ChatRoom[]) =>
  list
    .map((room) => ({ room, time: moduleOf(room) === 'academy' ? 0 : timeOf(room) }))
    .sort((a, b) => b.time - a.time)
    .map(({ room }) => room);

export function takeList(module: ChatModuleType, rows: readonly ChatRoom[], askedAt: number) {
  const list = sorted(takeRows(rows.filter(({ id }) => id !== undefined)));
  const isOwn = isOfModule(module);
  store.set(
    ChatRoomListState,
    (held) => [...list, ...held.filter((room) => !isOwn(room))],
    askedAt,
  );
  store.set(ToldRoomsState, (told) => told.filter((room) => !isOwn(room)));
}

export function takeNewRoom(row: ChatRoom) {
  const added = takeRows([row]);
  store.set(ChatRoomListState, (list) => [
    ...added,
    ...list.filter((room) => !isSameRoom(room, row)),
  ]);
}

/** To be called before a room is asked for; what it gives takes the answer. */
export function askForRoom(name: RoomName) {
  const askedAt = performance.now();
  const doubtful = unsureKeys(getConversation(name));
  return ({ messages, ...room }: ChatRoom) => {
    changeConversation(name, (held) =>
      withMarks(
        messages || held.loadedUpTo === undefined
          ? withAnnounced(withLoaded(held, messages ?? [], doubtful), [])
          : held,
        room.members,
      ),
    );
    // What has changed here since stays. The page of another room may lie above this one's by then.
    const record = recordOf(room);
    if (sameId(GlobalChatRoom.id, name.id)) store.set(ChatRoomState, record, askedAt);
    else store.set(learnRecords, rooms, record, askedAt);
  };
}

/** The same for the unread messages of all rooms, which are told by their ids. */
export function askForCount() {
  const askedAt = performance.now();
  const known: Conversations = store.get(ConversationsState);
  return ({ lesson = [], academy = [] }: Partial<UnreadChatMessages>) => {
    const userId = store.get(LoginUserIDState);
    const told = [
      ...lesson,
      ...academy.map((entry) => ({ ...entry, moduleType: 'academy' as const })),
    ];
    const unread = new Map(
      told.map(({ messages = [], ...room }) => [
        String(keyOf(room)),
        unreadIn({ messages }, userId).map(({ id }) => id),
      ]),
    );
    store.set(
      changeConversations,
      [...new Set([...Object.keys(known), ...unread.keys()])].map((key) => [
        key,
        (held) => {
          const ids = unread.get(key) ?? [];
          // All that was known and is not told again was read elsewhere.
          const last = ids.length ? Math.min(...ids) - 1 : lastMessageId(known[key] ?? silence);
          const next = withReadUpTo(held, userId, last);
          const brought = new Set(unreadIn(next, userId).map(({ id }) => id));
          return withAnnounced(
            next,
            ids.filter((id) => !brought.has(id)),
          );
        },
      ]),
    );
    const questions = lesson.flatMap(({ id, lessonOffer }) => {
      const offerId = rooms.get(id)?.lessonOffer?.id;
      return offerId === undefined || !lessonOffer ? [] : [{ id: offerId, ...lessonOffer }];
    });
    store.set(learnRecords, offers, questions, askedAt);
    store.set(
      ToldRoomsState,
      told.map(({ messages: _, ...room }) => room),
    );
  };
}
