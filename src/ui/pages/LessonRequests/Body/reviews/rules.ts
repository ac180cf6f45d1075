import type { LessonMatching } from '@/records/matching';
import { checkNotPastTwoWeeks, checkShowMatchingReviewButton } from '@/rules/review';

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
