import type { LessonMatching, MatchingState } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import { checkNotPastTwoWeeks, checkShowMatchingReviewButton } from '@/rules/review';
import { sameId } from '@/utils/ids';
import { MembershipLevelPoint } from '@/utils/labels';
import { moveCash } from './cash';
import type { StoredOffer } from './records/offer';
import { gainsOf, usageFeeOf, usageFeeRate } from './records/usageFee';
import { sayDeal } from './rooms';
import type { Town } from './town';

/** A first review waits for two weeks of lessons; a written one may still change. */
export const canWriteReview = (matching: LessonMatching) =>
  checkShowMatchingReviewButton(matching) &&
  (!!matching.review || !checkNotPastTwoWeeks(matching.firstLessonDate));

/** What a member wrote about a deal. Each class of a consultation has a review of its own. */
export const reviewOf = (
  town: Town,
  { offerId, classId, userId }: Pick<LessonReview, 'offerId' | 'classId' | 'userId'>,
) =>
  town.reviews.find(
    (review) =>
      sameId(review.offerId, offerId) &&
      sameId(review.classId ?? '', classId ?? '') &&
      sameId(review.userId, userId),
  );

/** What the service asks of the tutor and gives to both; a new account waits for its deposit. */
export function withFees(deal: LessonMatching, before?: LessonMatching): LessonMatching {
  const { lessonFee, rewardLessonFee, demoMatching, lessonType } = deal;
  // Who pays has told an amount of their own; the fee that was proven counts.
  const reviewPayback = rewardLessonFee
    ? Math.round((lessonFee ?? rewardLessonFee) * 0.005)
    : undefined;
  const payback = reviewPayback && reviewPayback - (demoMatching?.payback ?? 0);
  if (!lessonFee || !lessonType) return { ...deal, payback, reviewPayback };
  const usageFee = usageFeeOf(deal);
  const isNewAccount = deal.vbankAccountNumber !== before?.vbankAccountNumber;
  return {
    ...deal,
    payback,
    reviewPayback,
    usageFee,
    usageFeeRate: usageFeeRate(deal),
    needPayFee: Math.max(0, usageFee - (demoMatching?.paidUsageFee ?? 0)),
    ...(isNewAccount && { vbankIssuedAt: new Date().toISOString() }),
  };
}

const tutorReads: Partial<Record<MatchingState, MatchingState>> = {
  matching_tutee: 'matching_need_finish',
  matching_payback: 'matching_complete',
};

/** Where the deal stands for one of the two: each has a part of its own to do. */
export function stateSeenBy(
  { matchingState, matchings, paymentMethod }: StoredOffer,
  isTutor: boolean,
): MatchingState {
  const deal = matchings.at(-1);
  if (!deal || paymentMethod === 'escrow') return matchingState;
  if (isTutor) return tutorReads[matchingState] ?? matchingState;
  const hasTold = !!deal.rewardLessonFee;
  if (matchingState === 'matching_need_finish' && hasTold) return 'matching_tutee';
  if (matchingState === 'matching_complete' && !hasTold) return 'matching_payback';
  return matchingState;
}

const levelAt = (point: number) =>
  Object.values(MembershipLevelPoint).filter((start) => start <= point).length;

/** A paid deal earns points and cash for both sides. A trial counts as none yet. */
export function countDeal(town: Town, { tutorId, requestId }: StoredOffer, deal: LessonMatching) {
  // What was paid for a trial has counted before.
  const { lessonFee = 0, lessonType, needPayFee: usageFee = usageFeeOf(deal) } = deal;
  const { learningContentCash: cash } = gainsOf(usageFee);
  for (const id of [tutorId, town.requests.get(requestId)!.userId]) {
    moveCash(town, id, { cash, ment: '과외 성사등록 적립' });
    const account = town.member(id);
    const { membership } = account;
    const point = membership.point + usageFee;
    const level = Math.max(membership.level, levelAt(point));
    account.membership = { ...membership, point, level };
    if (lessonType === 'demo_class') continue;
    const paid = (account.averagePay ?? 0) * account.matchingCount + lessonFee;
    account.matchingCount += 1;
    account.averagePay = Math.round(paid / account.matchingCount);
  }
}

interface WithAccount extends LessonMatching {
  vbankIssuedAt?: string;
}

/** The usage fee comes a while after its account was issued, and completes the deal. */
export function arriveDeposit(town: Town, offer: StoredOffer, isNow = false) {
  for (const deal of offer.matchings as WithAccount[]) {
    if (deal.completedAt || !deal.vbankAccountNumber) continue;
    const age = Date.now() - Date.parse(deal.vbankIssuedAt ?? '');
    if (!isNow && !(age >= town.depositDelay)) continue;
    const completedAt = new Date().toISOString();
    Object.assign(deal, { completedAt, ...gainsOf(deal.needPayFee ?? 0) });
    countDeal(town, offer, deal);
    offer.matchingState = deal.rewardLessonFee ? 'matching_complete' : 'matching_payback';
    sayDeal(town, offer, offer.tutorId, '과외 성사등록을 마쳤어요.');
  }
}
