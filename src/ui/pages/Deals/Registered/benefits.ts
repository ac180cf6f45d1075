/*
 * Turns a deal into the benefit rows to show and into the text that invites a review. benefitsOf
 * first asks whether the deal earns anything; after that the payback and the review are judged
 * apart, so one can be refused while the other stays. The functions only read the record.
 */
import type { LessonMatching } from '@/records/matching';
import { earnsReviewBenefit, isWorthReview } from '@/rules/review';
import type { BenefitState } from '@/ui/components/lessons/BenefitFact';

import { earnsPayback } from '../shared/dealState';

export interface BenefitRow {
  label: string;
  amount?: number;
  state: BenefitState;
}

/**
 * Looks for a part of the word, so 'reject', 'rejected' and 'auto_reject' all count. No state is
 * no refusal.
 */
const isRefused = (state: string | undefined) => !!state?.includes('reject');

const row = (label: string, amount?: number, paidAt?: string): BenefitRow => ({
  label,
  amount,
  state: paidAt ? 'paid' : 'waiting',
});

function paybackRows({ lessonType, demoMatching: trial, payback, paymentAt }: LessonMatching) {
  // Two rows need regular lessons that came out of a trial; a trial by itself has one.
  if (lessonType !== 'normal' || !trial) return [row('성사 혜택', payback, paymentAt)];
  // A trial for which no fee was told, or a fee of 0, gets no row, even if it has a payback.
  const ofTrial = trial.rewardLessonFee
    ? [row('시범과외 혜택', trial.payback, trial.paymentAt)]
    : [];
  return [...ofTrial, row('정규과외 혜택', payback, paymentAt)];
}

function reviewRow({ reviewPayback, reviewPaymentAt }: LessonMatching, hasReview: boolean) {
  return hasReview
    ? row('후기 혜택', reviewPayback, reviewPaymentAt)
    : { label: '후기 혜택', state: 'noReview' as const };
}

/** What a student or parent gets back for a deal, and how far that has come. */
export function benefitsOf(deal: LessonMatching, hasReview: boolean): BenefitRow[] {
  if (!earnsPayback(deal)) return [];
  return [
    ...(isRefused(deal.paymentState) ? [] : paybackRows(deal)),
    ...(earnsReviewBenefit(deal) ? [reviewRow(deal, hasReview)] : []),
  ];
}

/**
 * An empty text counts as missing, so all three facts must be filled in.
 */
export const hasAccount = (deal: LessonMatching) =>
  !!deal.rewardBankName && !!deal.rewardBankAccountHolder && !!deal.rewardBankAccountNumber;

/** The invitation to review the tutor; nothing where the lessons are too few. */
export function reviewInvitation(deal: LessonMatching): string | undefined {
  if (!isWorthReview(deal, deal.lessonFee)) return undefined;
  return isRefused(deal.reviewPaymentState)
    ? '이 선생님과의 수업에 대한 후기를 남겨보세요.'
    : '이 선생님과의 수업은 어떠셨나요?\n후기를 남기고 0.5%의 추가 혜택을 받아보세요!';
}
