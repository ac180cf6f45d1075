import type { ChatRoom } from '@/records/chat';
import type { StoredRoom } from '../records/chat';
import type { Town } from '../town';
import { memberSeenBy } from './account';
import { offerSeenBy } from './offer';
import { requestSeenBy } from './request';
import { tutorSeenBy } from './tutor';

export const seatOf = (room: StoredRoom, userId: string | undefined) =>
  room.seats.find((seat) => seat.userId === userId);

export function roomSeenBy(
  town: Town,
  room: StoredRoom,
  userId: string,
  messages = room.messages,
): ChatRoom {
  const offer = town.offers.get(room.offerId);
  const seat = seatOf(room, userId);
  return {
    id: room.id,
    createdAt: room.createdAt,
    members: room.seats.map(({ userId: id, lastReadMessageId, agreedAt }) => {
      const user = memberSeenBy(town, town.members.get(id)!, userId);
      return { userId: id, userRole: user.userRole, lastReadMessageId, agreedAt, user };
    }),
    messages,
    isBookmarked: seat?.isBookmarked,
    isAlarm: seat?.isAlarm,
    paymentMethod: offer?.paymentMethod,
    lessonOffer: offer && {
      ...offerSeenBy(town, offer, userId),
      request: requestSeenBy(town, town.requests.get(offer.requestId)!, userId),
      tutor: tutorSeenBy(town, town.tutors.get(offer.tutorId)!, userId),
    },
  };
}
