import type { LessonMatching } from '@/records/matching';
import type { BenefitState } from '@/ui/components/lessons/BenefitFact';

const MINIMUM_FEE = 80_000;

export const dealBenefitState = ({ paymentAt }: LessonMatching): BenefitState =>
  paymentAt ? 'paid' : 'waiting';

export const reviewBenefitState = ({ offer, reviewPaymentAt }: LessonMatching): BenefitState => {
  if (!offer?.review) return 'noReview';
  return reviewPaymentAt ? 'paid' : 'waiting';
};

/** A review earns something where the first month was worth enough, and nobody has refused it. */
export const earnsReviewBenefit = ({
  reviewPaymentState,
  lessonType,
  rewardLessonFee = 0,
}: LessonMatching) =>
  !reviewPaymentState?.includes('reject') &&
  lessonType !== 'demo_class' &&
  rewardLessonFee >= MINIMUM_FEE;
