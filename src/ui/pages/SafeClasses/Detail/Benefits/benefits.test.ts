/*
 * Pins down how payment dates and a review lead to the states of the two benefits.
 */
import { dealBenefitState, reviewBenefitState } from './benefits';

test('a benefit waits until it is paid, that for a review also for the review', () => {
  // An empty review is enough, as only its presence is checked.
  const offer = { id: 1, review: {} };
  expect(dealBenefitState({})).toBe('waiting');
  expect(dealBenefitState({ paymentAt: '2027-01-01' })).toBe('paid');
  // A payment date does not help without a review.
  expect(reviewBenefitState({ reviewPaymentAt: '2027-01-01' })).toBe('noReview');
  expect(reviewBenefitState({ offer })).toBe('waiting');
  expect(reviewBenefitState({ offer, reviewPaymentAt: '2027-01-01' })).toBe('paid');
});
