import type { EscrowClass, EscrowPlan, EscrowSession, EscrowTransaction } from '@/records/escrow';
import { type Id, sameId } from '@/utils/ids';

/** What a parent answers. The lessons that follow a trial count as a next period. */
export type AnswerKind = 'initial' | 'makeup' | 'nextPlan';

/** How a request is named: with a class one made for it, else the first of the offer. */
interface RequestName {
  offerId?: Id;
  classId?: Id;
  transactionId?: Id;
}

export const isFirstRequest = ({ offerId, classId, transactionId }: RequestName) =>
  offerId !== undefined && (classId === undefined || transactionId === undefined);

export function answerKindOf(name: RequestName, { sessions }: EscrowTransaction): AnswerKind {
  if (isFirstRequest(name)) return 'initial';
  return sessions?.length ? 'makeup' : 'nextPlan';
}

/** One thing that the parent may pay for or refuse. */
export interface AskedItem {
  /** Of the class, or of the make-up lesson. */
  id: Id;
  fee: number;
  class_?: EscrowClass;
  /** The period in question. */
  plan?: EscrowPlan;
  session?: EscrowSession;
}

export function askedItems({ classes, class_, sessions }: EscrowTransaction): AskedItem[] {
  if (sessions?.length) {
    return sessions.map((session) => ({
      id: session.id ?? 0,
      fee: session.makeUpSessionLessonFee ?? 0,
      session,
    }));
  }
  const asked = classes?.length ? classes : [class_ ?? []].flat();
  return asked.map((one) => {
    const plan = one.nextPlan ?? one.plan;
    return { id: one.id ?? 0, fee: plan?.lessonFee ?? 0, class_: one, plan };
  });
}

const isIn = (ids: readonly Id[], id: Id | undefined) => ids.some((one) => sameId(one, id));

export const chosenOf = (items: readonly AskedItem[], ids: readonly Id[]) =>
  items.filter(({ id }) => isIn(ids, id));

export const totalOf = (items: readonly AskedItem[]) =>
  items.reduce((sum, { fee }) => sum + fee, 0);

/** A request once the parent has accepted a part of it: the server refuses the rest. */
export const narrowedToAccepted = (
  transaction: EscrowTransaction,
  ids: readonly Id[],
): EscrowTransaction => ({
  ...transaction,
  classes: transaction.classes?.filter(({ id }) => isIn(ids, id)),
  sessions: transaction.sessions?.filter(({ id }) => isIn(ids, id)),
});

/** Where the payment of a request goes on. Only one that nobody has answered may be answered. */
export function paymentStageOf({ state }: EscrowTransaction) {
  if (state === 'in_progress') return 'account';
  if (state === 'check_payment') return 'deposit';
  if (state === 'completed') return 'paid';
  return state === 'rejected' ? 'refused' : 'open';
}
