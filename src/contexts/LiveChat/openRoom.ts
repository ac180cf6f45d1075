import type { ChatMember, ChatModuleType, ChatRoom } from '@/records/chat';
import { ChatRoomListState, ChatRoomState, UnreadChatMessageState } from '@/state/atoms';
import { learnRecords, rooms } from '@/state/records';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';
import { memberIdOf } from '@/rules/chatRow';

import { lastMessageId, withListed } from './conversation';
import { changeConversation, getConversation } from './conversations';
import { GlobalChatRoom } from './globals';
import { isOfModule, roomIdOf, withRead } from './roomList';

/** A room as its module knows it: an academy's may have the id of a lesson's. */
export interface RoomName {
  id: Id;
  moduleType?: 'academy';
}

export const roomName = (module: ChatModuleType, id: Id): RoomName =>
  module === 'academy' ? { id, moduleType: module } : { id };

export const moduleOf = ({ moduleType }: RoomName): ChatModuleType => moduleType ?? 'lesson';

export const recordIdOf = (room: RoomName) => rooms.idOf(room as never) as Id;

/** They live apart, so that neither redraws the other. */
const withoutMessages = ({ messages: _, ...room }: ChatRoom) => room as ChatRoom;

/**
 * What a load brings, but for what has changed here since it was asked for. The page of another room
 * may lie above this one's by then.
 */
export function takeRoom(name: RoomName, room: ChatRoom, askedAt: number) {
  if (sameId(GlobalChatRoom.id, name.id)) {
    store.set(ChatRoomState, withoutMessages(room), askedAt);
  } else store.set(learnRecords, rooms, withoutMessages(room), askedAt);
}

/** Shows what is known of a room until it is loaded. */
export function openRoom(name: RoomName, initRoom?: ChatRoom, onNews?: () => void) {
  const known = rooms.get(recordIdOf(name)) ?? initRoom;
  if (known) store.set(ChatRoomState, withoutMessages(known));
  changeConversation(name, (held) => withListed(held, known?.messages ?? initRoom?.messages));
  GlobalChatRoom.id = name.id;
  GlobalChatRoom.onNews = onNews;
}

/** Moves a member's read mark to the last message, in the room and in the list. */
export function markRead(name: RoomName, readerId: Id) {
  const id = recordIdOf(name);
  const { members = [], messages } = rooms.get(id) ?? {};
  const lastReadMessageId = lastMessageId(getConversation(name)) ?? messages?.at(-1)?.id;
  const isReader = (member: ChatMember) => sameId(memberIdOf(member), readerId);
  // Every message is followed by such a mark, and most change nothing.
  if (members.some((one) => isReader(one) && one.lastReadMessageId !== lastReadMessageId)) {
    rooms.change(id, {
      members: members.map((one) => (isReader(one) ? { ...one, lastReadMessageId } : one)),
    });
  }
  if (name.moduleType !== 'academy') return;
  const isIt = isOfModule('academy');
  store.set(ChatRoomListState, (entries) =>
    entries.map((entry) =>
      isIt(entry) && sameId(roomIdOf(entry), name.id) ? withRead(entry, readerId) : entry,
    ),
  );
}

function changeUnread(name: RoomName, facts: object) {
  const module = moduleOf(name);
  store.set(UnreadChatMessageState, (held = { lesson: [], academy: [] }) => ({
    ...held,
    [module]: held[module].map((entry) =>
      sameId(entry.id, name.id) ? { ...entry, ...facts } : entry,
    ),
  }));
}

export const clearUnread = (name: RoomName) =>
  changeUnread(name, { messages: [], additionalCount: 0 });

/** Whoever leaves a room has read it. */
export function leaveRoom(name: RoomName, userId: Id, isTutor: boolean) {
  const shown = store.get(ChatRoomState);
  if (sameId(shown?.id, name.id)) store.set(ChatRoomState, undefined);
  if (sameId(GlobalChatRoom.id, name.id)) GlobalChatRoom.id = undefined;
  markRead(name, userId);
  clearUnread(name);
  if (name.moduleType === 'academy') return;
  const showProgressPopup = isTutor && !!shown?.lessonOffer?.showProgressPopup;
  changeUnread(name, { lessonOffer: { showProgressPopup } });
}
