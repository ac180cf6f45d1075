import type { LessonReview } from '@/records/review';
import type { Id } from '@/utils/ids';

import { matchings, offers } from '../records';

/** The member has written or changed their review of a deal; without one it is gone. */
export function reviewSaved(offerId: Id, key: Id | undefined, review: LessonReview | undefined) {
  const merged = review && { ...offers.get(offerId)?.review, ...review };
  offers.change(offerId, { review: merged });
  matchings.change(key, { review: merged });
}
