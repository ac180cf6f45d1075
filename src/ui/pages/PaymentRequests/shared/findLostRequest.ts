import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { askedPeriodOf } from '@/rules/class';
import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

import type { Asked } from './sendRequest';

const textOf = (sessions: readonly EscrowSession[] = []) =>
  JSON.stringify(
    sessions
      .map((one) => `${one.makeUpSessionLessonDate} ${one.makeUpSessionLessonFee}`)
      .toSorted(),
  );

/** Among the requests for make-up lessons, the one for just these. */
export const findRequestFor = (
  sessions: readonly EscrowSession[] | undefined,
  requests: readonly EscrowTransaction[] = [],
) => requests.find((request) => textOf(request.sessions) === textOf(sessions));

interface Now {
  /** It had arrived. */
  found?: EscrowTransaction;
  /** What is left to send; nothing while the server does not tell. */
  asked?: Asked;
}

/**
 * What to do about a request whose answer got lost, before it is sent once more. A repeat would ask
 * for the same make-up lessons twice, and correct a period whose place another has taken.
 */
export async function findLostRequest(userId: Id, asked: Asked): Promise<Now> {
  if (asked.kind === 'makeup') {
    const { isSuccess, transactions } = await api.getNeedPaymentMakeUpSessions({
      userId,
      classId: asked.classId!,
    });
    if (!isSuccess) return {};
    const found = findRequestFor(asked.sessions, transactions);
    return found ? { found } : { asked };
  }
  if (asked.kind === 'refused') {
    const { class_ } = await api.getClassDetail({ userId, classId: asked.classId! });
    const planId = class_ && askedPeriodOf(class_)?.id;
    return planId === undefined ? {} : { asked: { ...asked, planId } };
  }
  return { asked };
}
