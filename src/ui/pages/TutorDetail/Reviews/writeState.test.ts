/*
 * Checks how a list of matchings is reduced to one write state and to a reason for refusal,
 * including the special case of a single withheld review.
 */
import type { LessonMatching } from '@/records/matching';

import { refusalOf, writeStateOf } from './writeState';

/**
 * Dates are counted back from now, so the two-week boundary does not drift as time passes.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
/**
 * Has canWriteReview set and is still refused, which proves that the start date outranks the flag.
 */
const fresh: LessonMatching = { firstLessonDate: daysAgo(10), canWriteReview: true };
const open: LessonMatching = { firstLessonDate: daysAgo(20), canWriteReview: true };
const written: LessonMatching = { review: {} };

// State and refusal are separate results: fresh with written gives alreadyWrite, yet no refusal,
// because fresh carries canWriteReview.
test.each([
  { deals: [], state: undefined, refusal: /불가능한 소개서/ },
  { deals: [fresh], state: 'needTwoWeeks', refusal: /14일/ },
  { deals: [fresh, written], state: 'alreadyWrite', refusal: undefined },
  { deals: [written, open], state: 'canWrite', refusal: undefined },
  { deals: [{ firstLessonDate: daysAgo(20) }], state: undefined, refusal: /불가능한 소개서/ },
  { deals: [written], state: 'alreadyWrite', refusal: /불가능한 소개서/ },
  {
    deals: [written, { firstLessonDate: daysAgo(5) }],
    state: 'alreadyWrite',
    refusal: /14일/,
  },
])('$deals leads to $state', ({ deals, state, refusal }) => {
  expect(writeStateOf(deals)).toBe(state);
  if (refusal) expect(refusalOf(deals)?.message).toMatch(refusal);
  else expect(refusalOf(deals)).toBeUndefined();
});

test('a withheld review of the only deal says why it stays as it is', () => {
  expect(refusalOf([{ review: { hiddenType: 'real_delete' } }])).toEqual({
    message: '권리침해 소지로 영구삭제된 후기는 수정이 불가능합니다.',
    isWithheld: true,
  });
  // A second matching lifts the withheld reason, as that applies to a list of exactly one.
  expect(refusalOf([{ review: { hiddenType: 'real_delete' } }, open])).toBeUndefined();
});
