/*
 * Checks the title of the review button and the step behind it as a pair, one row for each state
 * of an offer.
 */
import type { LessonOffer } from '@/records/offer';

import { reviewStep, reviewTitle } from './reviewButton';

/**
 * Counted back from now, at 86,400,000 milliseconds a day, so the ages in the table stay true
 * whenever the test runs.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
const reviewed = (days: number, canWriteReview?: boolean) => ({
  matching: { canWriteReview, review: { id: 1, createdAt: daysAgo(days) } },
});

// The reviews of 30 and 91 days both leave canWriteReview undefined, so age alone parts 'guide'
// from 'tooEarly'.
test.each<[string, Partial<LessonOffer>, string, string]>([
  ['safe payment', { paymentMethod: 'escrow', ...reviewed(1) }, '후기 남기기', 'write'],
  ['a review that may still change', reviewed(30), '후기 수정', 'guide'],
  ['an old review', reviewed(91), '후기 수정', 'tooEarly'],
  ['lessons of two weeks', { matching: { canWriteReview: true } }, '후기 남기기', 'guide'],
  ['lessons that have just begun', { matching: {} }, '후기 남기기', 'tooEarly'],
])('%s', (_, offer, title, step) => {
  expect([reviewTitle(offer), reviewStep(offer)]).toEqual([title, step]);
});
