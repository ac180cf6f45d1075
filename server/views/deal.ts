/*
 * Joins a deal with the viewer's own review of it and whether they may write one.
 */
import type { LessonMatching } from '@/records/matching';
import { canWriteReview, reviewOf } from '../deals';
import type { StoredOffer } from '../records/offer';
import type { Town } from '../town';
import { wholeMatching, wholeReview } from './whole';

/** A deal with what the viewer has written about it, or may write. */
export function dealSeenBy(
  town: Town,
  offer: StoredOffer,
  deal: LessonMatching,
  viewerId?: string,
): LessonMatching {
  const classId = deal.class_?.id;
  const review = wholeReview(reviewOf(town, { offerId: offer.id, classId, userId: viewerId }));
  // The review is passed on to canWriteReview, so the answer takes into account what this viewer
  // has already written.
  return {
    ...wholeMatching(deal),
    offerId: offer.id,
    review,
    canWriteReview: canWriteReview({ ...deal, review }),
  };
}
