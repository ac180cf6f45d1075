import type { ChatMessageBody } from '@/records/chat';
import type { StoredMessage, StoredRoom } from './records/chat';
import type { Town } from './town';

export function openRoom(
  town: Town,
  offerId: number,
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

export function markRead(room: StoredRoom, userId: string) {
  const seat = room.seats.find((one) => one.userId === userId);
  if (seat) seat.lastReadMessageId = room.messages.at(-1)?.id ?? 0;
}

/** What one writes one has read; writing also brings the other side back into the room. */
export function say(
  town: Town,
  room: StoredRoom,
  userId: string,
  message: string,
  data?: ChatMessageBody,
  sentAt = new Date().toISOString(),
): StoredMessage {
  const said = { id: town.nextId(), roomId: room.id, userId, message, data, sentAt };
  room.messages.push(said);
  for (const seat of room.seats) seat.hasLeft = false;
  markRead(room, userId);
  const offer = town.offers.get(room.offerId);
  if (offer && userId !== offer.tutorId) offer.tuteeSentAt ??= sentAt;
  return said;
}
