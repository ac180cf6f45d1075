import type {
  ChatListEntry,
  ChatRoom,
  UnreadChatMessages,
  UnreadChatRoomEntry,
} from '@/records/chat';
import type { NotificationPayload } from '@/records/notification';
import { type Id, sameId } from '@/utils/ids';

type Counts = UnreadChatMessages | undefined;

const isModule = (type: string | undefined): type is keyof UnreadChatMessages =>
  type === 'lesson' || type === 'academy';

function patchEntry(
  counts: Counts,
  module: keyof UnreadChatMessages,
  roomId: Id,
  patch: (entry: UnreadChatRoomEntry) => UnreadChatRoomEntry,
): UnreadChatMessages {
  const held = counts ?? { lesson: [], academy: [] };
  const isHeld = held[module].some(({ id }) => sameId(id, roomId));
  return {
    ...held,
    [module]: isHeld
      ? held[module].map((entry) => (sameId(entry.id, roomId) ? patch(entry) : entry))
      : [...held[module], patch({ id: roomId })],
  };
}

/** One more unread message in the room. */
export function countMessage(counts: Counts, moduleType: string | undefined, roomId: Id): Counts {
  if (!isModule(moduleType)) return counts ?? { lesson: [], academy: [] };
  return patchEntry(counts, moduleType, roomId, (entry) => ({
    ...entry,
    additionalCount: (entry.additionalCount ?? 0) + 1,
  }));
}

export const askForProgress = (counts: Counts, roomId: Id): Counts =>
  patchEntry(counts, 'lesson', roomId, (entry) => ({
    ...entry,
    lessonOffer: { showProgressPopup: true },
  }));

export const askForProgressInRooms = (rooms: ChatListEntry[], roomId: Id): ChatListEntry[] =>
  rooms.map((room) =>
    'id' in room && sameId(room.id, roomId)
      ? {
          ...room,
          lessonOffer: { ...room.lessonOffer, showProgressPopup: true } as ChatRoom['lessonOffer'],
        }
      : room,
  );

/** Which of the changes above a push asks for. */
export function chatChangesOf({
  landing,
  moduleType,
  roomId,
  messageCount,
  open,
}: NotificationPayload) {
  const isChat = landing === 'chat_room' && Boolean(moduleType && roomId);
  return {
    isMessage: isChat && messageCount != null,
    asksForProgress: isChat && moduleType === 'lesson' && open === 'progress',
  };
}
