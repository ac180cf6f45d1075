/*
 * Shapes a chat room for one of its users, with its members, messages and the consultation it
 * belongs to. consultationSeenBy joins the offer, the request and the tutor, which the single
 * views leave apart. Settings such as the bookmark and the alarm come from the viewer's own seat,
 * so two members of a room get different answers.
 */
import type { ChatRoom } from '@/records/chat';
import type { StoredRoom } from '../records/chat';
import type { StoredOffer } from '../records/offer';
import type { Town } from '../town';
import { memberSeenBy } from './account';
import { offerSeenBy } from './offer';
import { requestSeenBy } from './request';
import { tutorSeenBy } from './tutor';

export const seatOf = (room: StoredRoom, userId: string | undefined) =>
  room.seats.find((seat) => seat.userId === userId);

/** An offer with both that it joins. */
export const consultationSeenBy = (town: Town, offer: StoredOffer, viewerId?: string) => ({
  ...offerSeenBy(town, offer, viewerId),
  request: requestSeenBy(town, town.requests.get(offer.requestId)!, viewerId),
  tutor: tutorSeenBy(town, town.tutors.get(offer.tutorId)!, viewerId),
});

/**
 * A caller may pass its own messages, for example a part of the room's; the filter for cleared
 * ones applies to these too. With clearedUpTo at 40 the first message shown is 41.
 */
export function roomSeenBy(
  town: Town,
  room: StoredRoom,
  userId: string,
  messages = room.messages,
): ChatRoom {
  // The offer may be missing; paymentMethod and lessonOffer are then undefined and the room is
  // still shown.
  const offer = town.offers.get(room.offerId);
  const seat = seatOf(room, userId);
  return {
    id: room.id,
    createdAt: room.createdAt,
    members: room.seats.map(({ userId: id, lastReadMessageId, agreedAt }) => {
      const user = memberSeenBy(town, town.members.get(id)!, userId);
      return { userId: id, userRole: user.userRole, lastReadMessageId, agreedAt, user };
    }),
    messages: messages.filter(({ id }) => id > (seat?.clearedUpTo ?? 0)),
    isBookmarked: seat?.isBookmarked,
    isAlarm: seat?.isAlarm,
    isShowEscrowToolTip:
      offer?.paymentMethod === 'escrow' && offer.tutorId === userId && !seat?.hasSeenEscrowTip,
    paymentMethod: offer?.paymentMethod,
    lessonOffer: offer && consultationSeenBy(town, offer, userId),
  };
}
