import type { EscrowClass, EscrowPlan, EscrowSession, EscrowTransaction } from '@/records/escrow';
import { askedPeriodOf, isDecidedByParent } from '@/rules/class';
import { isBeingPaid, isRefused } from '@/rules/payment';

const DAY = 86_400_000;

/** Unlike every other rule, this one reads a date without a time as midnight UTC. */
export const isFromOneDayBeforeTargetDateAndAfter = (dateTime: string) =>
  Date.parse(dateTime) - Date.now() <= DAY;

/**
 * What a request for money is for. Before the tutor asks, a parent may have told date and fee alone:
 * of the first lessons (`decision`) or of those that follow a trial (`changeToNormal`).
 */
export type EscrowRequestKind =
  'initial' | 'makeup' | 'nextPlan' | 'changeToNormal' | 'plan' | 'decision';

/** Told by what the request holds, in this order. */
export function requestKindOf(transaction: EscrowTransaction): EscrowRequestKind | undefined {
  const { classes, class_, sessions, session, offer } = transaction;
  if (classes?.length) return 'initial';
  if (sessions?.length || session) return 'makeup';
  if (class_?.nextPlan) {
    // A request of the tutor that has not been sent yet leaves what the parent has decided.
    const isDecided = transaction.id === undefined && isDecidedByParent(class_);
    return class_.nextPlan.paymentTransaction && !isDecided ? 'nextPlan' : 'changeToNormal';
  }
  if (class_?.plan?.paymentTransaction) return 'plan';
  return offer?.matching?.firstLessonDate && offer.matching.lessonFee ? 'decision' : undefined;
}

/** What a card of the list of open payments says under the lessons. */
export type WaitingNotice = 'rejected' | 'decided' | 'unpaid';

/** The buttons of such a card, by what they do. */
export type WaitingStep =
  // The tutor's
  | 'change'
  | 'changeFirst'
  | 'request'
  | 'sentRequest'
  | 'makeUpLessons'
  | 'chat'
  // The parent's
  | 'pay'
  | 'showPayment'
  | 'showDecision';

const isDecision = (kind: EscrowRequestKind | undefined) =>
  kind === 'decision' || kind === 'changeToNormal';

interface Asked {
  kind?: EscrowRequestKind;
  /** The first of those that the request is for. */
  class_?: EscrowClass;
  /** What is to be paid: a period, or a make-up lesson. */
  plan?: EscrowPlan;
  session?: EscrowSession;
}

/** What an entry of the list asks money for. */
export function askedFor(entry: EscrowTransaction): Asked {
  const kind = requestKindOf(entry);
  const class_ = entry.classes?.[0] ?? entry.class_;
  if (kind === 'makeup') {
    return { kind, class_, session: entry.sessions?.[0] ?? entry.session };
  }
  return { kind, class_, plan: class_ && askedPeriodOf(class_) };
}

function tutorSteps(
  { state, class_ }: EscrowTransaction,
  kind: EscrowRequestKind | undefined,
): WaitingStep[] {
  if (!kind) return [];
  if (isDecision(kind)) return class_ ? ['chat', 'request'] : ['chat'];
  if (kind === 'makeup') return ['makeUpLessons'];
  if (!state) return [];
  if (state !== 'requested') return ['sentRequest'];
  return [kind === 'initial' ? 'changeFirst' : 'change', 'sentRequest'];
}

function parentStep(
  { state }: EscrowTransaction,
  kind: EscrowRequestKind | undefined,
): WaitingStep | undefined {
  if (isBeingPaid(state)) return 'showPayment';
  if (!kind) return undefined;
  if (isDecision(kind)) return 'showDecision';
  // What the parent has decided may stand beside the request for it, which alone can be paid.
  return state && 'pay';
}

/** How an entry of the list of open payments stands for one of the two sides. */
export function waitingPaymentOf(entry: EscrowTransaction, isTutor: boolean) {
  const { kind, plan, session } = askedFor(entry);
  const isRejected = isRefused(entry.state);
  const date = session ? session.makeUpSessionLessonDate : plan?.firstLessonDate;
  const isUnpaid =
    !isRejected && !isDecision(kind) && !!date && isFromOneDayBeforeTargetDateAndAfter(date);

  let notice: WaitingNotice | undefined = isUnpaid ? 'unpaid' : undefined;
  if (isDecision(kind)) notice = 'decided';
  if (isRejected && isTutor) notice = 'rejected';

  const step = parentStep(entry, kind);
  const ofTutor = isRejected ? [] : tutorSteps(entry, kind);
  return {
    kind,
    isRejected,
    /** The tutor may send the refused request again, or drop it. */
    canCorrect: isTutor && isRejected,
    /** How the payment stands, where that is told. */
    isStateShown: isTutor ? !isDecision(kind) : isBeingPaid(entry.state),
    notice,
    steps: isTutor ? ofTutor : [step].filter((one) => one !== undefined),
  };
}
