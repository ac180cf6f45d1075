import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';
import { isFullyVerified } from '@/rules/member';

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
