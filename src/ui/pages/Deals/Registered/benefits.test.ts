/*
 * Checks which benefit rows a deal shows and when its tutor can be reviewed. Each case lays a few
 * facts over one base deal, so its name and those facts tell what makes the difference.
 */
import type { LessonMatching } from '@/records/matching';

import { benefitsOf, reviewInvitation } from './benefits';

/**
 * Regular lessons that earn both benefits, with nothing paid: there is no paymentAt, hence "2000
 * waiting" in the first case.
 */
const deal: LessonMatching = {
  firstLessonDate: '2026-03-02',
  lessonType: 'normal',
  lessonFee: 400_000,
  rewardLessonFee: 400_000,
  payback: 2000,
};
/**
 * It has no rewardLessonFee, and without one the trial gets no row. The case that adds 50_000
 * shows 250 as paid, because paymentAt is set.
 */
const trial = { key: 1, payback: 250, paymentAt: '2026-02-01' };

test.each<[string, LessonMatching, boolean, string[]]>([
  ['a deal', {}, false, ['성사 혜택 2000 waiting', '후기 혜택 - noReview']],
  [
    'all is paid',
    { paymentAt: '2026-03-09', reviewPayback: 2000, reviewPaymentAt: '2026-04-01' },
    true,
    ['성사 혜택 2000 paid', '후기 혜택 2000 paid'],
  ],
  ['lessons before the benefit', { firstLessonDate: '2024-01-16' }, true, []],
  ['a trial', { lessonType: 'demo_class' }, true, ['성사 혜택 2000 waiting']],
  ['a low fee was told', { rewardLessonFee: 50_000 }, true, ['성사 혜택 2000 waiting']],
  ['the payback was refused', { paymentState: 'rejected' }, false, ['후기 혜택 - noReview']],
  ['both were refused', { paymentState: 'reject', reviewPaymentState: 'auto_reject' }, true, []],
  [
    'lessons after a trial',
    { demoMatching: { ...trial, rewardLessonFee: 50_000 }, reviewPaymentState: 'reject' },
    false,
    ['시범과외 혜택 250 paid', '정규과외 혜택 2000 waiting'],
  ],
  [
    'nothing was told of the trial',
    { demoMatching: trial, reviewPaymentState: 'reject' },
    false,
    ['정규과외 혜택 2000 waiting'],
  ],
])('%s', (_, facts, hasReview, rows) => {
  // One string for each row compares label, amount, state and order at once. The dash stands for a
  // row without an amount, as before a review.
  const shown = benefitsOf({ ...deal, ...facts }, hasReview);
  expect(shown.map(({ label, amount, state }) => `${label} ${amount ?? '-'} ${state}`)).toEqual(
    rows,
  );
});

test.each([
  [{}, /0.5%/],
  [{ rewardLessonFee: 50_000 }, /0.5%/],
  [{ reviewPaymentState: 'rejected' }, /남겨보세요/],
])('with %j the tutor can be reviewed', (facts, text) => {
  expect(reviewInvitation({ ...deal, ...facts })).toMatch(text);
});

// The fee that counts here is lessonFee: 79_000 is too low although rewardLessonFee is still
// 400_000, while a rewardLessonFee of 50_000 above does no harm.
test.each<LessonMatching>([{ lessonType: 'demo_class' }, { lessonFee: 79_000 }])(
  'with %j the tutor can not be reviewed',
  (facts) => {
    expect(reviewInvitation({ ...deal, ...facts })).toBeUndefined();
  },
);
