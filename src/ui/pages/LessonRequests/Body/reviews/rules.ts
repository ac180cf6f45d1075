import type { LessonMatching } from '@/records/matching';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { checkNotPastTwoWeeks, checkShowMatchingReviewButton } from '@/rules/review';
import { type Id, sameId } from '@/utils/ids';

/** The words on the button to a review of the requester; without any the button stays away. */
export function reviewButtonTitle(matchings: readonly LessonMatching[]): string | undefined {
  const shown = matchings.filter(checkShowMatchingReviewButton);
  if (!shown.length) return undefined;
  return shown.some(({ review }) => !review) ? '후기 남기기' : '후기 수정하기';
}

export const isConsultationOnly = (matchings: readonly LessonMatching[]) =>
  !matchings.some(({ completedAt }) => completedAt);

export type ReviewPress = 'write' | 'explain' | 'wait' | 'nothing';

/** What a press on that button leads to. */
export function reviewPress(matchings: readonly LessonMatching[]): ReviewPress {
  if (matchings.some(({ canWriteReview }) => canWriteReview)) return 'write';
  if (matchings.length > 1) return 'explain';
  const date = matchings[0]?.firstLessonDate;
  return date && checkNotPastTwoWeeks(date) ? 'wait' : 'nothing';
}

interface Deal {
  classId?: Id;
  class_?: { id?: Id };
  offerId?: Id;
  offer?: { id?: Id };
}

/** A class makes the deal; without one the consultation does. */
export const isSameDeal = (listed: Deal, { class_, classId, offer, offerId }: Deal) =>
  listed.class_
    ? sameId(listed.class_.id, class_?.id ?? classId)
    : sameId(listed.offer?.id ?? listed.offerId, offer?.id ?? offerId);

/** The tutor of the offer wrote the review. */
const isBy = (review: LessonReview, userId: Id | undefined) =>
  sameId(review.offer?.tutor?.user?.id, userId);

export const answered = (review: LessonReview): LessonReview => ({
  ...review,
  offer: review.offer && { ...review.offer, doneMyReview: true },
});

/** What a request shows once its viewer, a tutor, has saved a review of the requester. */
export function withOwnReview(
  { reviews = [], offer }: LessonRequest,
  saved: LessonReview,
  viewerId: Id | undefined,
): Pick<LessonRequest, 'reviews' | 'offer'> {
  const isOwn = (review: LessonReview) => isBy(review, viewerId) && isSameDeal(review, saved);
  return {
    reviews: reviews.some(isOwn)
      ? reviews.map((review) => (isOwn(review) ? saved : review))
      : [...reviews, saved],
    offer: offer && { ...offer, review: saved },
  };
}
