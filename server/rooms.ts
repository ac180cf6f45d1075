import type { ChatMessageBody, ChatMessageContent } from '@/records/chat';
import type { StoredMessage, StoredRoom } from './records/chat';
import type { StoredOffer } from './records/offer';
import type { Town } from './town';

export function openRoom(
  town: Town,
  offerId: number | undefined,
  userIds: string[],
  createdAt: string,
): StoredRoom {
  return town.rooms.add({
    id: String(town.nextId()),
    offerId,
    seats: userIds.map((userId) => ({
      userId,
      lastReadMessageId: 0,
      isBookmarked: false,
      isAlarm: true,
      hasLeft: false,
    })),
    messages: [],
    createdAt,
  });
}

export function markRead(town: Town, room: StoredRoom, userId: string) {
  const seat = room.seats.find((one) => one.userId === userId);
  if (!seat) return;
  seat.lastReadMessageId = room.messages.at(-1)?.id ?? 0;
  town.tell({ kind: 'read', roomId: room.id, userId });
}

interface Said {
  data?: ChatMessageBody;
  sentAt?: string;
  /** The hub connection on which it was written. */
  from?: string;
  /** The servers write it for somebody who may have another page before them. */
  isCard?: boolean;
}

/** What one writes one has read; writing also brings the other side back into the room. */
export function say(
  town: Town,
  room: StoredRoom,
  userId: string,
  message: string,
  { data, sentAt = new Date().toISOString(), from, isCard }: Said = {},
): StoredMessage {
  const isFirst = room.messages.length === 0;
  const said = { id: town.nextId(), roomId: room.id, userId, message, data, sentAt };
  room.messages.push(said);
  for (const seat of room.seats) {
    if (isFirst || (seat.hasLeft && !town.hasMark(town.blocks, seat.userId, userId))) {
      seat.hasLeft = false;
      town.tell({ kind: 'added', room, userId: seat.userId });
    }
  }
  town.tell({ kind: 'message', roomId: room.id, message: said, from });
  if (!isCard) markRead(town, room, userId);
  const offer = town.offers.get(room.offerId);
  if (offer && userId !== offer.tutorId) offer.tuteeSentAt ??= sentAt;
  return said;
}

/** A word to the other side that the deal has gone on. */
export const sayDeal = (town: Town, offer: StoredOffer, userId: string, message: string) =>
  sayCard(town, offer, userId, { type: 'lesson_matching' }, message);

/** A card that the servers write into the room of a consultation. */
export const sayCard = (
  town: Town,
  { chatRoomId }: StoredOffer,
  userId: string,
  body: ChatMessageContent,
  message = '',
) =>
  say(town, town.rooms.get(chatRoomId)!, userId, message, {
    data: { ver: 1, body },
    isCard: true,
  });
