import type { EscrowClass, EscrowSession, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import {
  EscrowLessonOfferApiService,
  type RequestedClass,
} from '@/services/EscrowLessonOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import type { PaymentFormParams } from '../params';

/** One class, the next month, or the make-up lessons in `plan.sessions`. */
export type RequestEntry = EscrowClass & RequestedClass;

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

/** How the request goes out. */
export function sentKindOf(flags: Flags) {
  if (flags.isMakeupSession) return 'makeup';
  if (flags.isRequestPaymentNextPlan) return 'nextPlan';
  if (flags.isChangeToNormal) return 'changeToNormal';
  return flags.isInitialPaymentRequest ? 'initial' : undefined;
}

type Answer = ServiceResult<{ transaction: EscrowTransaction }>;
interface Sent {
  userId: Id;
  class_: EscrowClass;
  entries: readonly RequestEntry[];
}

const lessonOf = ({ makeUpSessionLessonDate, makeUpSessionLessonFee }: EscrowSession) => ({
  makeUpSessionLessonDate,
  makeUpSessionLessonFee,
});

/** Nothing goes out, and nothing comes back, where the form was opened without what it is for. */
export async function sendRequest(
  kind: ReturnType<typeof sentKindOf>,
  { userId, class_: { id: classId, offer }, entries }: Sent,
): Promise<Answer | undefined> {
  const [{ lessonType, subjects = [], plan = {} }] = entries;
  const { firstLessonDate, totalSessionCount, lessonFee } = plan;
  if (kind === 'initial') {
    if (offer?.id === undefined) return;
    return EscrowLessonOfferApiService.requestClassPayment({
      userId,
      offerId: offer.id,
      classes: [...entries],
    });
  }
  if (classId === undefined) return;
  const ids = { userId, classId };
  switch (kind) {
    case 'makeup':
      return EscrowLessonClassApiService.requestMakeUpSessionPayment({
        ...ids,
        sessions: (plan.sessions ?? []).map(lessonOf),
      });
    case 'nextPlan':
      if (!firstLessonDate || !totalSessionCount || !lessonFee) return;
      return EscrowLessonClassApiService.requestNextPlanPayment({
        ...ids,
        plan: { firstLessonDate, totalSessionCount, lessonFee },
      });
    case 'changeToNormal':
      return EscrowLessonClassApiService.changeToNormalEscrowClass({
        ...ids,
        lessonType: lessonType ?? 'normal',
        subjects,
        shortAgree: lessonType === 'short_term' || undefined,
        plan: {
          firstLessonDate: firstLessonDate ?? '',
          totalSessionCount: totalSessionCount || 1,
          lessonFee: lessonFee ?? 0,
        },
      });
  }
}

const textOf = (sessions: readonly EscrowSession[] = []) =>
  JSON.stringify(sessions.map((session) => Object.values(lessonOf(session)).join()).toSorted());

/** Among the requests for make-up lessons, the one for just these. */
export const findRequestFor = (
  sessions: readonly EscrowSession[] | undefined,
  requests: readonly EscrowTransaction[] = [],
) => requests.find((request) => textOf(request.sessions) === textOf(sessions));

/** The parent has told date and fee before the tutor asked for money. */
export function hasParentDecided({ plan, nextPlan, matching }: EscrowClass): boolean {
  if (nextPlan && !nextPlan.paymentState) return true;
  if (plan && !nextPlan) return false;
  return !!matching?.firstLessonDate && !!matching.lessonFee;
}
