/*
 * Works out from an offer what the chat room shows: which area stands over the conversation, which
 * buttons a directly paid deal gets, and how the guide looks and reads. Tutor and parent have
 * functions of their own because the same state means different steps for them. Nothing is stored
 * here, and the order of the tests inside a function often decides the result.
 */
import type { LessonOffer } from '@/records/offer';
import { isConvertingTrial } from '@/rules/deal';

import { isSafePaymentRefused, type MatchingGuideStatus } from './safePaymentRoom';

/** What stands over the conversation of a lesson's chat room: the steps of one way to pay. */
export type ProgressArea = 'direct' | 'safePayment' | undefined;

type Offer = LessonOffer | undefined;
/**
 * No offer, no list and an empty list all count as having no classes.
 */
const hasClasses = (offer: Offer) => !!offer?.classes?.length;

export function tutorAreaOf(offer: Offer, isTargetGone: boolean): ProgressArea {
  const isSafe = offer?.paymentMethod === 'escrow';
  // Has to precede the next test, which gives 'safePayment' for any escrow offer.
  if (isSafe && isTargetGone && !hasClasses(offer)) return undefined;
  if (isSafe || (isTargetGone && hasClasses(offer))) return 'safePayment';
  return offer?.matchingState && 'direct';
}

export function parentAreaOf(offer: Offer, isTargetGone: boolean): ProgressArea {
  if (!offer || isSafePaymentRefused(offer)) return undefined;
  const isSafe = offer.paymentMethod === 'escrow';
  // Once the partner is gone the payment method no longer counts, only the classes: a direct offer
  // with classes gives 'safePayment', and an escrow offer without them falls through to the state.
  if (isTargetGone ? hasClasses(offer) : isSafe) return 'safePayment';
  if (!offer.matchingState) return undefined;
  return isTargetGone && offer.matchingState !== 'matching_complete' ? undefined : 'direct';
}

export type TutorDealButton = 'finish' | 'finishTrial' | 'convert' | 'info' | 'noDeal' | 'talking';

/** How far a deal that is paid directly has come, and what the tutor does next. */
export function tutorDealButtons(offer: LessonOffer): TutorDealButton[] {
  const { matchingState } = offer;
  const isConverting = isConvertingTrial(offer);
  if (!matchingState) return [];
  // Tested before the general case of a trial being converted, which would give 'convert' instead
  // of 'finishTrial'.
  if (matchingState === 'matching_need_finish') {
    return isConverting ? ['finishTrial', 'info'] : ['finish'];
  }
  if (isConverting) return ['convert', 'info'];
  if (matchingState === 'matching_complete') return ['info'];
  return [matchingState === 'matching_not' ? 'noDeal' : 'talking'];
}

export type ParentDealButton =
  | 'lessons'
  | 'convert'
  | 'trial'
  | 'decided'
  | 'conversionDecided'
  | 'decide'
  | 'claim'
  | 'claimConversion';

export function parentDealButtons(offer: LessonOffer): ParentDealButton[] {
  const { matchingState, matching } = offer;
  switch (matchingState) {
    case undefined:
      return [];
    case 'matching_complete':
      return matching?.lessonType === 'demo_class' ? ['convert', 'trial'] : ['lessons'];
    case 'matching_tutee':
      return matching?.demoMatching ? ['conversionDecided', 'trial'] : ['decided'];
    case 'matching_payback':
      // Both conditions are needed: a conversion whose trial fee is 0 or absent gets the plain
      // 'claim'.
      return isConvertingTrial(offer) && matching?.demoMatching?.rewardLessonFee
        ? ['claimConversion', 'trial']
        : ['claim'];
    // Takes in 'matching_not' and 'matching_need_finish', which do give the tutor buttons of their
    // own.
    default:
      return ['decide'];
  }
}

/** The tutor's guide is folded once the two have settled the matter; a trial settles nothing. */
export function tutorGuideLook(offer: LessonOffer) {
  const isAgreed = offer.matchingState === 'matching_complete';
  const isAfterTrial = isAgreed && isConvertingTrial(offer);
  const isSettled = isAgreed || offer.matchingState === 'matching_not';
  return { isAfterTrial, isOpenAtFirst: isAfterTrial || !isSettled };
}

/**
 * 'completed' has no entry in either table, so `guideTextOf` returns undefined for it.
 */
const tutorGuide: Partial<Record<MatchingGuideStatus, string>> = {
  need_payment:
    '수업(시범수업 포함)을 진행하신다면 첫 수업일 전 위 버튼을 꼭 눌러 결제를 요청해주셔야 정상적으로 수업료가 정산됩니다.',
  wait_payment:
    '결제가 완료되면 수업이 시작돼요. 수업 정보를 잘못 입력하셨다면, 학부모님께서 결제하시기 전까지 위 버튼을 눌러 내용을 수정하고 다시 요청하실 수 있어요.',
  wait_request:
    '이 학부모님과 수업을 진행하기로 하셨나요? 학부모님에게 수업료 결제를 요청하고 수업을 시작해보세요!',
};
const parentGuide: Partial<Record<MatchingGuideStatus, string>> = {
  need_payment: '선생님과 수업을 진행하기로 하셨다면 위 버튼을 눌러주세요.',
  wait_payment:
    '선생님이 보낸 수업 내용을 확인한 후 수업료를 결제하면, 선생님과의 수업이 시작됩니다.',
  wait_request:
    '곧 선생님이 수업료 결제를 요청해주실거예요. 수업정보를 확인하고 수업료를 결제해주세요.',
};

/** The next step under safe payment, in words. */
export function guideTextOf(status: MatchingGuideStatus, isTutor: boolean, isRefused = false) {
  // The refusal replaces the text for the tutor only; a parent gets the usual text whatever
  // `isRefused` says.
  if (isTutor && isRefused && status !== 'completed') {
    return '학부모님과 상담을 시작하려면 위 버튼을 눌러 안심결제에 동의해주세요.';
  }
  return (isTutor ? tutorGuide : parentGuide)[status];
}
