import type { LessonMatching } from '@/records/matching';
import {
  checkNotPastTwoWeeks,
  checkShowMatchingReviewButton,
  onlyChangesReviews,
  refusalOfHidden,
  type ReviewRefusal,
  TOO_EARLY_TO_REVIEW,
} from '@/rules/review';

/** The words on the button to a review of the requester; without any the button stays away. */
export function reviewButtonTitle(matchings: readonly LessonMatching[]): string | undefined {
  const shown = matchings.filter(checkShowMatchingReviewButton);
  if (!shown.length) return undefined;
  const isChange = onlyChangesReviews(matchings) || shown.every(({ review }) => review);
  return isChange ? '후기 수정하기' : '후기 남기기';
}

export const isConsultationOnly = (matchings: readonly LessonMatching[]) =>
  !matchings.some(({ completedAt }) => completedAt);

/** What a press on that button leads to: a form, the rules, or why there is neither. */
export function reviewPress(
  matchings: readonly LessonMatching[],
): 'write' | 'explain' | ReviewRefusal {
  if (matchings.some(({ canWriteReview }) => canWriteReview)) return 'write';
  if (matchings.length > 1) return 'explain';
  const { firstLessonDate, review } = matchings[0] ?? {};
  if (review?.hiddenType) return refusalOfHidden(review.hiddenType);
  const isTooEarly = firstLessonDate && checkNotPastTwoWeeks(firstLessonDate);
  return isTooEarly ? { message: TOO_EARLY_TO_REVIEW } : 'explain';
}
