/*
 * Derives the state of each benefit from payment dates, with no state of its own.
 */
import type { LessonMatching } from '@/records/matching';
import type { BenefitState } from '@/ui/components/lessons/BenefitFact';

export const dealBenefitState = ({ paymentAt }: LessonMatching): BenefitState =>
  paymentAt ? 'paid' : 'waiting';

export const reviewBenefitState = ({ offer, reviewPaymentAt }: LessonMatching): BenefitState => {
  // Comes before the date, so a missing review outranks a payment.
  if (!offer?.review) return 'noReview';
  return reviewPaymentAt ? 'paid' : 'waiting';
};
