import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { LessonTutor } from '@/records/tutor';
import type { LoginUser } from '@/records/user';

import { isFullyVerified } from './member';
import { isOpen } from './request';

/** What the tutor has just agreed to; the session may not tell it yet. */
export interface Given {
  consent?: boolean;
  safePayment?: boolean;
}

export type OfferStep =
  | 'noSubject'
  | 'notTutor'
  | 'authenticate'
  | 'agreeToRules'
  | 'agreeToSafePayment'
  | 'chooseSubjects'
  | 'propose';

/** The first thing that stands between the viewer and an offer on the request. */
export function offerStep(
  { subjects, paymentMethod }: LessonRequest,
  user: LoginUser | undefined,
  { consent, safePayment }: Given,
): OfferStep {
  if (!subjects?.length) return 'noSubject';
  if (user?.userRole !== 'tutor') return 'notTutor';
  if (!isFullyVerified(user)) return 'authenticate';
  if (!user.isAgreeStandardRule && !consent) return 'agreeToRules';
  const isAgreed = user.tutors?.[0]?.isEscrowAgreed || safePayment;
  if (paymentMethod === 'escrow' && !isAgreed) return 'agreeToSafePayment';
  return subjects.length > 1 ? 'chooseSubjects' : 'propose';
}

/** The tutor turned safe payment down; without an answer the question still stands. */
export const isSafePaymentRefused = (
  offer: Pick<LessonOffer, 'paymentMethod' | 'isEscrowAgreed' | 'tutor'> | undefined,
) =>
  offer?.paymentMethod === 'escrow' &&
  offer.isEscrowAgreed === false &&
  offer.tutor?.isEscrowAgreed !== true;

export type ConsultationBar = 'notWanted' | 'ask' | 'history' | 'none';

/**
 * What a student or parent can do on a tutor's page. Each of the member's requests carries the
 * offer between the two; without the list nothing is known yet.
 */
export function consultationBarOf(
  { lessonRequirementState }: Pick<LessonTutor, 'lessonRequirementState'>,
  requests: readonly LessonRequest[] | undefined,
): ConsultationBar {
  if (lessonRequirementState === 'not_needed') return 'notWanted';
  if (requests?.some((request) => isOpen(request) && !request.offer)) return 'ask';
  return requests?.some(({ offer }) => offer?.chatRoomId) ? 'history' : 'none';
}

export type ConsultationGate = 'identity' | 'rules' | undefined;

/** What a student or parent still owes before a consultation. */
export function consultationGate(
  user: Pick<LoginUser, 'isAuth' | 'isAgreeStandardRule'>,
  { identity, consent }: { identity?: boolean; consent?: boolean },
): ConsultationGate {
  if (!user.isAuth && !identity) return 'identity';
  return user.isAgreeStandardRule || consent ? undefined : 'rules';
}
