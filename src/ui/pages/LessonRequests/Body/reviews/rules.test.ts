/*
 * Checks the rules for the review button: its title, the outcome of a press, and when a relation
 * counts as consultation only. Each case starts from `deal()`, a concluded deal that can be
 * reviewed, and changes the one field under test. Dates are counted back from now, so the cases do
 * not age.
 */
import type { LessonMatching } from '@/records/matching';
import { TOO_EARLY_TO_REVIEW } from '@/rules/review';

import { isConsultationOnly, reviewButtonTitle, reviewPress } from './rules';

/**
 * One day is 86,400,000 ms, so `daysAgo(10)` is the ISO time 864,000,000 ms before the file was
 * loaded.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
/**
 * Fields given override the defaults, also with undefined: `deal({ completedAt: undefined })` is a
 * deal without a date of completion.
 */
const deal = (fields: Partial<LessonMatching> = {}): LessonMatching => ({
  completedAt: daysAgo(20),
  lessonFee: 80_000,
  firstLessonDate: daysAgo(10),
  ...fields,
});
const reviewedAgo = (days: number) => deal({ review: { createdAt: daysAgo(days) } });

// The fee case sits one won below the default of 80,000. The ages 89 and 91 leave a day on either
// side of 90, so the running time of the tests cannot tip them. With a reviewed and a new deal not
// every shown one has a review, so the title invites a new one.
test.each<[string, LessonMatching[], string | undefined]>([
  ['no deal', [], undefined],
  ['a concluded deal', [deal()], '후기 남기기'],
  ['a fee just below the limit', [deal({ lessonFee: 79_999 })], undefined],
  ['a demo class', [deal({ lessonType: 'demo_class' })], undefined],
  ['a deal that is not registered yet', [deal({ completedAt: undefined })], undefined],
  ['a review that can be changed', [reviewedAgo(89)], '후기 수정하기'],
  ['a review that is too old', [reviewedAgo(91)], undefined],
  ['a reviewed and a new deal', [reviewedAgo(1), deal()], '후기 남기기'],
  [
    'a review that can be changed and a deal that is too new',
    [{ ...reviewedAgo(30), canWriteReview: true }, deal()],
    '후기 수정하기',
  ],
])('the review button after %s', (_, matchings, title) => {
  expect(reviewButtonTitle(matchings)).toBe(title);
});

const withheld = deal({ review: { hiddenType: 'temp_hidden' } });

// The order of the checks shows here: one writable deal is enough for 'write', and two deals give
// 'explain' before any date is read. A lone deal is too early at 10 days but not at 15, with two
// weeks in between.
test.each<[string, LessonMatching[], string | object]>([
  ['a deal that can be reviewed', [deal(), deal({ canWriteReview: true })], 'write'],
  ['several that cannot', [deal(), deal()], 'explain'],
  ['one that began 10 days ago', [deal()], { message: TOO_EARLY_TO_REVIEW }],
  ['one that began 15 days ago', [deal({ firstLessonDate: daysAgo(15) })], 'explain'],
  ['one without a first lesson', [deal({ firstLessonDate: undefined })], 'explain'],
  ['one whose review is withheld', [withheld], expect.objectContaining({ isWithheld: true })],
])('a press on the review button with %s', (_, matchings, outcome) => {
  // `toEqual` compares by content, so one line covers the plain strings, the message object and
  // the partial match for a withheld review.
  expect(reviewPress(matchings)).toEqual(outcome);
});

test('a consultation lasts until a deal is registered', () => {
  // No deal at all also counts as consultation only, because `some` is false for an empty list.
  expect(isConsultationOnly([])).toBe(true);
  expect(isConsultationOnly([deal({ completedAt: undefined })])).toBe(true);
  expect(isConsultationOnly([deal()])).toBe(false);
});
