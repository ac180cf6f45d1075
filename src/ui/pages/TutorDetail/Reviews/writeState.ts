import type { LessonMatching } from '@/records/matching';
import {
  checkNotPastTwoWeeks,
  CLOSED_TO_REVIEWS,
  refusalOfHidden,
  type ReviewState,
  TOO_EARLY_TO_REVIEW,
} from '@/rules/review';

function stateOf({ review, firstLessonDate, canWriteReview }: LessonMatching) {
  if (review) return 'alreadyWrite';
  if (firstLessonDate && checkNotPastTwoWeeks(firstLessonDate)) return 'needTwoWeeks';
  return canWriteReview ? 'canWrite' : undefined;
}

/** How far the viewer is with reviews of the deals with one tutor: the best of them counts. */
export function writeStateOf(matchings: readonly LessonMatching[]): ReviewState | undefined {
  const states = matchings.map(stateOf);
  const order = ['canWrite', 'alreadyWrite', 'needTwoWeeks'] as const;
  return order.find((state) => states.includes(state));
}

/** Why no review can be written now; nothing where one can. */
export function refusalOf(matchings: readonly LessonMatching[]) {
  const hidden = matchings.length === 1 ? matchings[0].review?.hiddenType : undefined;
  if (hidden) return refusalOfHidden(hidden);
  const isWritable = matchings.some(({ canWriteReview }) => canWriteReview);
  if (isWritable && writeStateOf(matchings) !== 'needTwoWeeks') return undefined;
  const isTooEarly = matchings.some((matching) => stateOf(matching) === 'needTwoWeeks');
  return isTooEarly ? { message: TOO_EARLY_TO_REVIEW } : CLOSED_TO_REVIEWS;
}
