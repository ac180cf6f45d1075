import type {
  EscrowClass,
  EscrowPlan,
  EscrowSession,
  EscrowTransaction,
  PlanPaymentState,
} from '@/records/escrow';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import { askedPeriodOf } from './class';

/** How a request is named: with a class one made for it, else the first of the offer. */
export interface RequestIds {
  offerId?: Id;
  classId?: Id;
  transactionId?: Id;
}

export const isFirstRequest = ({ offerId, classId, transactionId }: RequestIds) =>
  offerId !== undefined && (classId === undefined || transactionId === undefined);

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
    const plan = askedPeriodOf(one);
    return { id: one.id ?? 0, fee: plan?.lessonFee ?? 0, class_: one, plan };
  });
}

export type PaymentStage = 'open' | 'account' | 'deposit' | 'paid' | 'refused';

/** Where the payment of a request goes on. Only one that nobody has answered may be answered. */
export function paymentStageOf({ state }: EscrowTransaction): PaymentStage {
  if (state === 'in_progress') return 'account';
  if (state === 'check_payment') return 'deposit';
  if (state === 'completed') return 'paid';
  return state === 'rejected' ? 'refused' : 'open';
}

/** The parent has accepted, and the money has not come yet. */
export const isBeingPaid = (state: PlanPaymentState | undefined) =>
  state === 'in_progress' || state === 'check_payment';

const WAITING = ['requested', 'in_progress', 'check_payment'];
/** The parent has to answer or to pay. */
export const isWaitingForParent = ({ state }: Pick<EscrowTransaction, 'state'>) =>
  WAITING.includes(state ?? '');

/** A failed payment is dealt with like a refused one. */
export const isRefused = (state: PlanPaymentState | undefined) =>
  state === 'rejected' || state === 'failed';

/** 강남구, the city whose parents may pay through the app. */
const GANGNAM = 1;

/** Whether a member with lessons in that city chooses how they are paid. */
export const offersSafePayment = (userRole: UserRole | undefined, cityId: number | undefined) =>
  userRole === 'parent' && cityId === GANGNAM;

export const isFeeInRange = (fee: number | undefined) => !!fee && fee >= 1000 && fee < 10_000_000;
export const WRONG_FEE = '정확한 수업료를 입력해주세요';
