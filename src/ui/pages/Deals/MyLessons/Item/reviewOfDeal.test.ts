/*
 * Checks when the other side's review is absent, open or closed. The rows start from the same
 * completed deal and change what their label names.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import { addDays } from '@/utils/date';

import { otherReviewOf } from './reviewOfDeal';

/**
 * Counted back from the moment of the run, so the deal is 30 days old whenever the tests run.
 */
const daysAgo = (days: number) => addDays(new Date(), -days).toISOString();

/**
 * `facts` come after the defaults and can replace them, but before `offer`, so an offer given in
 * `facts` would be lost.
 */
const deal = (facts: LessonMatching = {}, review?: LessonReview, otherReview?: LessonReview) => ({
  completedAt: daysAgo(30),
  lessonType: 'normal' as const,
  lessonFee: 400_000,
  ...facts,
  offer: { id: 1, review, otherReview },
});

const review = { createdAt: daysAgo(3) };
// The 'closed' row is the base for the three after it, each of which opens the review by one
// change: an own review, a fee of 10,000, or a tutor who has left.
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
