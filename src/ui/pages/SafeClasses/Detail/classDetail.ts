import type { EscrowClass, EscrowPlan, EscrowTransaction, SessionReport } from '@/records/escrow';
import {
  counterpartOf,
  isEndingRequested,
  isFinished,
  isMakeUp,
  isRunningClass,
  settlementsOf,
} from '@/rules/class';
import { isBeingPaid, isRefused } from '@/rules/payment';
import { addDays, formatWith, parseDate } from '@/utils/date';
import { dottedDate } from '@/utils/format/dates';

interface Side {
  isTutor: boolean;
}

const isMonthly = ({ lessonType }: EscrowClass) =>
  lessonType !== 'demo_class' && lessonType !== 'short_term';

/** Each regular lesson of the period has its journal; a trial that was canceled needs another. */
export function isPeriodWritten(
  { plan, lessonType }: EscrowClass,
  journals: readonly SessionReport[],
): boolean {
  const counts = ({ session, state }: SessionReport) => {
    const type = session?.plan?.lessonType;
    if (isMakeUp(session) || session?.plan?.seq !== plan?.seq) return false;
    if (lessonType === 'demo_class') return state !== 'canceled';
    return type !== 'demo_class' && (lessonType === 'short_term' || type !== 'short_term');
  };
  return (plan?.totalSessionCount ?? 0) <= journals.filter(counts).length;
}

/** The period after the current one: the first month after a trial. */
export const nextPeriodLabel = ({ lessonType, plan }: EscrowClass) =>
  `${lessonType === 'demo_class' ? 1 : (plan?.seq ?? 0) + 1}개월 차`;

/** The tutor has asked for the next period, and the parent has not refused. */
const isLive = ({ paymentState }: EscrowPlan = {}) => !!paymentState && !isRefused(paymentState);

/** What stands first on the page of a class: how its next period stands, and who has to act. */
export type ClassBanner =
  | 'nextPaid'
  | 'requestNext'
  | 'nextRequested'
  | 'nextScheduled'
  | 'waitingForRequest'
  | 'checkingNext'
  | 'checkingMakeUp';

export function bannerOf(
  class_: EscrowClass,
  journals: readonly SessionReport[],
  { isTutor }: Side,
): ClassBanner | undefined {
  const { nextPlan, lessonType, plan, escrowCanceledAtByTutor } = class_;
  const state = nextPlan?.paymentState;
  if (isFinished(class_)) return undefined;
  if (isTutor) {
    if (state === 'completed') return 'nextPaid';
    const isDone = isRunningClass(class_) && isPeriodWritten(class_, journals);
    if (isDone && !nextPlan && isMonthly(class_) && !escrowCanceledAtByTutor) return 'requestNext';
    if (!isLive(nextPlan) || isCounterpartGone(class_, { isTutor })) return undefined;
    return state === 'scheduled' ? 'nextScheduled' : 'nextRequested';
  }
  // A request that is scheduled has not reached the parent.
  const isExpected = nextPlan && (!state || state === 'scheduled');
  if (lessonType === 'demo_class' && isExpected) return 'waitingForRequest';
  if (isBeingPaid(state)) return 'checkingNext';
  const isMakeUpPaying = plan?.sessions?.some(
    ({ makeUpSessionPaymentState }) => makeUpSessionPaymentState === 'check_payment',
  );
  return isMakeUpPaying ? 'checkingMakeUp' : undefined;
}

const isCounterpartGone = (class_: EscrowClass, side: Side) =>
  !!counterpartOf(class_, side)?.deletedAt;

/** The next period as the tutor asks for it. A parent sees it once it is sent. */
export const isRequestShown = (class_: EscrowClass, side: Side) =>
  isLive(class_.nextPlan) &&
  class_.nextPlan?.paymentState !== 'completed' &&
  (side.isTutor || class_.nextPlan?.paymentState !== 'scheduled') &&
  !isCounterpartGone(class_, side);

/**
 * The next period where it waits for the tutor: the parent has refused to pay it, or has decided on
 * it before anybody asked. It stands as the list of open payments has it.
 */
export function tutorsTurnOf(class_: EscrowClass): EscrowTransaction | undefined {
  const { nextPlan, offer } = class_;
  if (!nextPlan || isLive(nextPlan) || isFinished(class_)) return undefined;
  if (isCounterpartGone(class_, { isTutor: true })) return undefined;
  const { paymentState, paymentTransaction } = nextPlan;
  return { ...paymentTransaction, state: paymentState && 'rejected', offer, class_ };
}

/** What was asked may still be changed: nobody pays it yet. */
export const isRequestOpen = ({ nextPlan }: EscrowClass) =>
  nextPlan?.paymentState === 'requested' || nextPlan?.paymentState === 'scheduled';

/** The trial has taken place: both say how it goes on. */
export function isTrialResultAsked(
  class_: EscrowClass,
  journals: readonly SessionReport[],
  side: Side,
): boolean {
  const { lessonType, nextPlan, plan } = class_;
  if (lessonType !== 'demo_class' || nextPlan || isCounterpartGone(class_, side)) return false;
  if (!isPeriodWritten(class_, journals)) return false;
  if (!side.isTutor) return true;
  const ofTrial = journals.find(({ session }) => session?.plan?.lessonType === 'demo_class');
  return plan?.lessonType === 'demo_class' && !!ofTrial && ofTrial.state !== 'canceled';
}

/** The trial was the end, or the viewer has said so. */
export const isTrialOver = (class_: EscrowClass, side: Side) =>
  isFinished(class_) || isEndingRequested({ ...class_, finishedAt: undefined }, side);

/** Lessons that went on without the service's knowledge are told to the staff. */
export const isShortTermNoteShown = (class_: EscrowClass, side: Side) =>
  class_.lessonType === 'short_term' && !isCounterpartGone(class_, side);

/** How much of the period's fee has come to the tutor, as each side counts it. */
export function settlementOf({ plan, matching }: EscrowClass, { isTutor }: Side) {
  const { totalSessionCount = 0, lessonFee = 0, seq = 0 } = plan ?? {};
  const settled = settlementsOf(plan).filter(
    ({ state }) => state === 'completed' || (!isTutor && state === 'in_progress'),
  );
  const amount = settled.reduce((sum, one) => sum + (one.amount ?? 0), 0);
  // The service's share never comes to the tutor, but what the trial has paid of it does.
  const share = (plan?.matching?.usageFee ?? 0) - (matching?.paidDemoUsageFee ?? 0);
  const whole = isTutor && seq <= 1 ? lessonFee - share : lessonFee;
  return {
    count: settled.length,
    total: totalSessionCount,
    amount,
    rest: whole - amount,
    isOpen: totalSessionCount > settled.length,
  };
}

/** What a tutor can do beside the figures of the period. */
export function periodStepsOf(class_: EscrowClass, journals: readonly SessionReport[]) {
  const isWritten = isPeriodWritten(class_, journals);
  return {
    canWriteJournal: !isWritten && !journals.some(({ state }) => state === 'canceled'),
    canRequestEarly:
      isMonthly(class_) &&
      !class_.nextPlan &&
      !class_.escrowCanceledAtByTutor &&
      !isFinished(class_) &&
      !(isRunningClass(class_) && isWritten),
  };
}

interface Lists {
  /** One for each kind of make-up lessons, as far as it was loaded. */
  makeUps: (readonly unknown[] | undefined)[];
  journals: SessionReport[] | undefined;
}

/** Which tabs the page of a class has, and which of them call for attention. */
export function classTabsOf(class_: EscrowClass, { makeUps, journals = [] }: Lists, side: Side) {
  const hasMakeUps =
    class_.lessonType !== 'demo_class' &&
    !isFinished(class_) &&
    !counterpartOf(class_, side)?.isBlock;
  const isUnanswered = ({ state, autoSettledAt }: SessionReport) =>
    state !== 'confirmed' && state !== 'canceled' && !autoSettledAt;
  return {
    hasMakeUps,
    isMakeUpMarked: makeUps.some((list) => list?.length),
    isJournalMarked: journals.some(isUnanswered),
  };
}

/** How a parent stands to ending safe payment; a tutor asks for it elsewhere. */
export function endingOf(class_: EscrowClass): 'none' | 'asked' | 'open' {
  if (isFinished(class_)) return 'none';
  return isEndingRequested(class_, { isTutor: false }) ? 'asked' : 'open';
}

/** The tutor wants to end safe payment, and the staff asks the parent. A trial ends at once. */
export const isTutorEnding = (class_: EscrowClass) =>
  !!class_.escrowCanceledAtByTutor && !isFinished(class_) && class_.lessonType !== 'demo_class';

/** What a tutor has received for the lessons; requests that are still open are no money. */
export const receivedOf = ({ transactions = [] }: EscrowClass) =>
  transactions
    .filter(({ type, state }) => type !== 'payment' && state !== 'in_progress')
    .reduce((sum, { amount = 0 }) => sum + amount, 0);

/** "시범과외", or which month of lessons it is. */
export const periodLabel = (plan: Pick<EscrowPlan, 'seq' | 'lessonType'> | undefined) =>
  plan?.lessonType === 'demo_class' ? '시범과외' : `${plan?.seq ?? 1}개월 차`;

/** From the first lesson on; with the last one once the class has ended. */
export function classPeriod(
  class_: Pick<EscrowClass, 'lessonType' | 'state' | 'firstLessonDate' | 'lastLessonDate'>,
): string {
  const first = dottedDate(class_.firstLessonDate);
  if (class_.lessonType === 'demo_class') return first;
  return isFinished(class_) ? `${first} ~ ${dottedDate(class_.lastLessonDate)}` : `${first} ~`;
}

/** When a request that is saved already reaches the parent. */
export function scheduledRequestDate({ createdAt, firstLessonDate }: EscrowPlan): string {
  const firstLesson = parseDate(firstLessonDate);
  if (!firstLesson) return '';
  const weekBefore = addDays(firstLesson, -7);
  const saved = parseDate(createdAt) ?? new Date();
  return formatWith(saved > weekBefore ? saved : weekBefore, 'YYYY.MM.DD');
}
