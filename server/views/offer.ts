/*
 * Shapes one stored offer for one viewer. Fields that stay inside are taken off the record, the
 * rest is spread out, and flags that depend on the viewer or the present time are added after it.
 * The reviews, the seat in the chat room and the escrow payments are looked up in town by the ids
 * of the offer.
 */
import type { LessonOffer } from '@/records/offer';
import { sameId } from '@/utils/ids';
import { stateSeenBy } from '../deals';
import { canResend, type StoredOffer } from '../records/offer';
import type { Town } from '../town';
import { dealSeenBy } from './deal';
import { safePaymentOf } from './safePayment';
import { wholeOffer, wholeReview } from './whole';

/**
 * An offer without the request and the tutor it joins: views that hold one of them add the other.
 */
export function offerSeenBy(town: Town, offer: StoredOffer, viewerId?: string): LessonOffer {
  const { sentBy, comment, createdAt, matchings, parentEntry, benefit, ...told } = offer;
  // Later spreads win, so parentEntry overrides benefit and both override the latest matching. For
  // escrow this is an object even with no matching stored; otherwise an empty list leaves deal,
  // and so the matching sent, undefined.
  const deal =
    offer.paymentMethod === 'escrow'
      ? { ...matchings.at(-1), ...benefit, ...parentEntry }
      : matchings.at(-1);
  // If the viewer wrote none of these, mine is undefined and otherReview becomes the first review
  // of the offer.
  const reviews = town.reviews.filter(({ offerId }) => offerId === offer.id);
  const mine = reviews.find(({ userId }) => sameId(userId, viewerId));
  const seat = town.rooms.get(offer.chatRoomId)?.seats.find(({ userId }) => userId === viewerId);
  return {
    ...wholeOffer(told),
    matchingState: stateSeenBy(offer, sameId(viewerId, offer.tutorId)),
    isOffering: sentBy === offer.tutorId,
    canResendOffer: canResend(offer, Date.now()),
    haveChatWithMe: offer.tuteeSentAt !== undefined,
    isChatDeleted: seat?.hasLeft ?? false,
    ...safePaymentOf(town, offer, viewerId),
    matching: deal && dealSeenBy(town, offer, deal, viewerId),
    review: wholeReview(mine),
    otherReview: wholeReview(reviews.find((review) => review !== mine)),
    doneMyReview: mine !== undefined,
  };
}
