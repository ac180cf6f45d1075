import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import { addDays } from '@/utils/date';

import { canReview, otherReviewOf, reviewTitleOf } from './reviewOfDeal';

const daysAgo = (days: number) => addDays(new Date(), -days).toISOString();

const deal = (facts: LessonMatching = {}, review?: LessonReview, otherReview?: LessonReview) => ({
  completedAt: daysAgo(30),
  lessonType: 'normal' as const,
  lessonFee: 400_000,
  ...facts,
  offer: { id: 1, review, otherReview },
});

test.each<[string | undefined, string, LessonMatching, object?]>([
  ['후기 남기기', 'a complete deal', deal()],
  [undefined, 'a trial', deal({ lessonType: 'demo_class' })],
  [undefined, 'cheap lessons', deal({ lessonFee: 79_000 })],
  [undefined, 'a deal under way', deal({ completedAt: undefined })],
  [undefined, 'lessons with a member who left', deal(), { deletedAt: daysAgo(1) }],
  [undefined, 'lessons with a barred member', deal(), { isBlack: true }],
  ['후기 수정', 'a fresh review', deal({}, { createdAt: daysAgo(89) })],
  [undefined, 'an old review', deal({}, { createdAt: daysAgo(91) })],
  ['후기 수정', 'a hidden review', deal({}, { createdAt: daysAgo(1), hiddenType: 'temp_hidden' })],
])('the button says %s for %s', (title, _, matching, counterpart = {}) => {
  expect(reviewTitleOf(matching, counterpart)).toBe(title);
});

test.each<[string, LessonMatching]>([
  ['wait', deal()],
  ['yes', deal({ canWriteReview: true })],
  ['yes', deal({}, { createdAt: daysAgo(3) })],
  ['hidden', deal({ canWriteReview: true }, { createdAt: daysAgo(3), hiddenType: 'real_delete' })],
])('%s: %j', (answer, matching) => {
  expect(canReview(matching)).toBe(answer);
});

const review = { createdAt: daysAgo(3) };
test.each<[string, string, LessonMatching, boolean, object?]>([
  ['none', 'nothing was written', deal(), true],
  ['open', 'a tutor reads it', deal({}, undefined, review), true],
  ['closed', 'a student writes first', deal({}, undefined, review), false],
  ['open', 'a student has written', deal({}, review, review), false],
  ['open', 'a student cannot write', deal({ lessonFee: 10_000 }, undefined, review), false],
  ['open', 'the tutor has left', deal({}, undefined, review), false, { deletedAt: daysAgo(1) }],
])("the other side's review is %s: %s", (shown, _, matching, isTutor, counterpart = {}) => {
  expect(otherReviewOf(matching, counterpart, isTutor)).toBe(shown);
});
