import type { EscrowClass } from '@/records/escrow';

import type { PaymentFormParams } from '../params';
import type { Asked, RequestEntry } from '../shared/sendRequest';

/** What a field for whole numbers tells; nothing once it is emptied. */
export const numberOf = (digits: string) => (digits ? Number(digits) : undefined);

type Flags = Pick<
  PaymentFormParams,
  'isInitialPaymentRequest' | 'isRequestPaymentNextPlan' | 'isChangeToNormal' | 'isMakeupSession'
>;

/** What the form asks for after the account. */
export function contentStepOf({ isRequestPaymentNextPlan, isMakeupSession }: Flags) {
  if (isRequestPaymentNextPlan) return 'SettlementLessonInfoNextPlan';
  return isMakeupSession ? 'SettlementLessonInfoMakeupSession' : 'SettlementLessonInfo';
}

/** What the form asks for; nothing where it was opened without a kind. */
export function askedBy(
  flags: Flags,
  { id: classId, offer }: EscrowClass,
  entries: readonly RequestEntry[],
): Asked | undefined {
  const [entry] = entries;
  const { firstLessonDate, totalSessionCount, lessonFee, sessions } = entry.plan ?? {};
  if (flags.isMakeupSession) return { kind: 'makeup', classId, sessions };
  if (flags.isRequestPaymentNextPlan) {
    return { kind: 'nextPlan', classId, plan: { firstLessonDate, totalSessionCount, lessonFee } };
  }
  if (flags.isChangeToNormal) return { kind: 'changeToNormal', classId, class_: entry };
  if (flags.isInitialPaymentRequest)
    return { kind: 'initial', offerId: offer?.id, classes: entries };
}

/** The parent has told date and fee before the tutor asked for money. */
export function hasParentDecided({ plan, nextPlan, matching }: EscrowClass): boolean {
  if (nextPlan && !nextPlan.paymentState) return true;
  if (plan && !nextPlan) return false;
  return !!matching?.firstLessonDate && !!matching.lessonFee;
}
