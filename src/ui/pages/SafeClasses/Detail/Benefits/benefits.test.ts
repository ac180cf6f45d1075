import type { LessonMatching } from '@/records/matching';

import { dealBenefitState, earnsReviewBenefit, reviewBenefitState } from './benefits';

test.each<[LessonMatching, boolean]>([
  [{ rewardLessonFee: 80_000 }, true],
  [{ rewardLessonFee: 79_999 }, false],
  [{}, false],
  [{ rewardLessonFee: 80_000, lessonType: 'demo_class' }, false],
  [{ rewardLessonFee: 80_000, reviewPaymentState: 'payment_rejected' }, false],
  [{ rewardLessonFee: 80_000, reviewPaymentState: 'waiting' }, true],
])('with %j a review earns something: %s', (matching, earns) => {
  expect(earnsReviewBenefit(matching)).toBe(earns);
});

test('a benefit waits until it is paid, that for a review also for the review', () => {
  const offer = { id: 1, review: {} };
  expect(dealBenefitState({})).toBe('waiting');
  expect(dealBenefitState({ paymentAt: '2027-01-01' })).toBe('paid');
  expect(reviewBenefitState({ reviewPaymentAt: '2027-01-01' })).toBe('noReview');
  expect(reviewBenefitState({ offer })).toBe('waiting');
  expect(reviewBenefitState({ offer, reviewPaymentAt: '2027-01-01' })).toBe('paid');
});
