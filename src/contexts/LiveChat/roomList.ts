import type {
  AcademyApplyItem,
  ChatListEntry,
  ChatMessage,
  ChatModuleType,
  ChatRoom,
  UnreadChatMessages,
  UnreadChatRoomEntry,
} from '@/records/chat';
import { asAcademyTime } from '@/utils/format/academy';
import { type Id, sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

export const isAcademyEntry = (entry: ChatListEntry): entry is AcademyApplyItem =>
  'chat_room' in entry;

export const isLessonRoom = (entry: ChatListEntry): entry is ChatRoom => !isAcademyEntry(entry);

export const roomIdOf = (entry: ChatListEntry): Id | undefined =>
  isAcademyEntry(entry) ? entry.chat_room?.id : entry.id;

export const isOfModule = (module: ChatModuleType) => (entry: ChatListEntry) =>
  isAcademyEntry(entry) === (module === 'academy');

const timeOf = (entry: ChatListEntry) => {
  if (isAcademyEntry(entry)) return Date.now();
  const time = entry.messages?.at(-1)?.sentAt ?? entry.createdAt;
  return time ? Date.parse(time) : Date.now();
};

/** Newest first; academy rooms stay in the server's order. */
export const sortedRooms = (entries: readonly ChatListEntry[]): ChatListEntry[] =>
  entries
    .filter((entry) => roomIdOf(entry) !== undefined)
    .map((entry) => ({ entry, time: timeOf(entry) }))
    .sort((a, b) => (isAcademyEntry(a.entry) ? 0 : b.time - a.time))
    .map(({ entry }) => entry);

const withMessage = (entry: ChatListEntry, message: ChatMessage, userId: Id | undefined) => {
  if (!isAcademyEntry(entry)) {
    const { messages = [] } = entry;
    if (messages.some(({ id }) => id === message.id)) return entry;
    return { ...entry, messages: [...messages, message] };
  }
  const { messages = [] } = entry.chat_room ?? {};
  if (!entry.chat_room || messages.some(({ id }) => id === message.id)) return entry;
  const sender = String(message.userId);
  const added = {
    id: message.id,
    ...(sameId(message.userId, userId) ? { user_id: sender } : { academy_id: sender }),
    message: message.message,
    send_at: asAcademyTime(message.sentAt),
  };
  return { ...entry, chat_room: { ...entry.chat_room, messages: [...messages, added] } };
};

/** The list after new messages: their rooms come first, the latest on top. */
export function withMessages(
  entries: readonly ChatListEntry[],
  messages: readonly ChatMessage[],
  userId: Id | undefined,
): ChatListEntry[] {
  const moved = new Map<string, ChatListEntry>();
  const byId = new Map(entries.map((entry) => [String(roomIdOf(entry)), entry]));
  for (const message of messages) {
    const id = String(message.roomId);
    const entry = moved.get(id) ?? byId.get(id);
    if (!entry || message.userId === undefined) continue;
    moved.delete(id);
    moved.set(id, withMessage(entry, message, userId));
  }
  if (moved.size === 0) return entries as ChatListEntry[];
  return [
    ...[...moved.values()].reverse(),
    ...entries.filter((entry) => !moved.has(String(roomIdOf(entry)))),
  ];
}

export const withoutRoom = (
  entries: readonly ChatListEntry[],
  roomId: Id,
  module: ChatModuleType = 'lesson',
) => entries.filter((entry) => !isOfModule(module)(entry) || !sameId(roomIdOf(entry), roomId));

export const withRoomFirst = (entries: readonly ChatListEntry[], room: ChatRoom) => [
  room,
  ...withoutRoom(entries, room.id),
];

/** The room with everything read by one member. */
export function withRead(entry: ChatListEntry, readerId: Id): ChatListEntry {
  if (!isAcademyEntry(entry)) {
    const lastReadMessageId = entry.messages?.at(-1)?.id;
    const members = entry.members?.map((member) =>
      sameId(member.userId ?? member.user?.id, readerId)
        ? { ...member, lastReadMessageId }
        : member,
    );
    return { ...entry, members };
  }
  const room = entry.chat_room;
  if (!room) return entry;
  const last = room.messages?.at(-1)?.id;
  const members = room.members?.map((member) =>
    member.user_id && sameId(member.user_id, readerId)
      ? { ...member, last_read_message_id: last }
      : member,
  );
  return { ...entry, chat_room: { ...room, members, unread_messages: [] } };
}

function unreadEntry(
  room: ChatRoom,
  userId: Id,
  module: ChatModuleType,
  isTutor: boolean,
): UnreadChatRoomEntry {
  const me = room.members?.find((member) => sameId(member.userId, userId));
  const messages = room.messages?.filter(
    (message) =>
      !sameId(message.userId, userId) && (message.id ?? 0) > (me?.lastReadMessageId ?? 0),
  );
  const entry = { id: room.id, messages, additionalCount: 0 };
  if (module === 'academy') return entry;
  return {
    ...entry,
    paymentMethod: room.lessonOffer?.paymentMethod ?? room.paymentMethod,
    lessonOffer: { showProgressPopup: isTutor && !!room.lessonOffer?.showProgressPopup },
  };
}

/** The unread counts after a list was loaded: its rooms anew, the others as they were. */
export function unreadAfterLoad(
  held: UnreadChatMessages | undefined,
  entries: readonly ChatListEntry[],
  { userId, module, isTutor }: { userId: Id; module: ChatModuleType; isTutor: boolean },
): UnreadChatMessages {
  const rooms = entries.flatMap((entry) =>
    isAcademyEntry(entry)
      ? entry.chat_room
        ? [Parser.convertAcademyChatRoom(entry.chat_room)]
        : []
      : [entry],
  );
  const loaded = rooms.map((room) => unreadEntry(room, userId, module, isTutor));
  const others = (held?.[module] ?? []).filter(
    ({ id }) => !loaded.some((entry) => sameId(entry.id, id)),
  );
  return { lesson: [], academy: [], ...held, [module]: [...others, ...loaded] };
}
