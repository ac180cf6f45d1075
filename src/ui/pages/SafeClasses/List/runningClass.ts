import type { EscrowClass, EscrowPlan, EscrowSession } from '@/records/escrow';
import { isEndingRequested, isMakeUp, settlementsOf } from '@/rules/class';
import { isRefused } from '@/rules/payment';
import type { Id } from '@/utils/ids';

const isPaidMakeUp = (session: EscrowSession) =>
  isMakeUp(session) && session.makeUpSessionPaymentState === 'completed';

/** How far a period has come, and the journals that are still to be written. */
export function sessionCounts({ sessions = [], totalSessionCount = 0 }: EscrowPlan = {}) {
  const paidMakeUps = sessions.filter(isPaidMakeUp).length;
  const written = sessions.filter(({ report }) => report).length;
  return {
    regular: sessions.filter(({ type }) => type === 'normal_session').length,
    total: totalSessionCount,
    due: totalSessionCount + paidMakeUps - written,
  };
}

/** What a running class asks its tutor for, in words over the card. */
export type TutorNotice = 'requestAfterTrial' | 'requestNextMonth';
/** The next step that the card of a running class offers. */
export type RunningStep = 'journal' | 'makeUpJournal' | 'continueTrial';

const isCanceled = ({ report }: EscrowSession) => report?.state === 'canceled';

/** Every regular lesson of the month has come, and a paid make-up lesson has no journal. */
function isMakeUpJournalDue({ plan }: EscrowClass): boolean {
  const sessions = plan?.sessions ?? [];
  const regular = sessions.filter((one) => !isMakeUp(one)).length;
  return (
    regular > 0 &&
    regular === plan?.totalSessionCount &&
    sessions.some(
      (one) => isMakeUp(one) && one.makeUpSessionPaymentState === 'completed' && !one.report,
    )
  );
}

/** What the card of a running class says and offers. */
export function runningClassOf(class_: EscrowClass, isTutor: boolean) {
  const { plan, nextPlan, lessonType, finishedAt } = class_;
  const sessions = plan?.sessions;
  const { due } = sessionCounts(plan);
  const isTrial = lessonType === 'demo_class';
  const isEnding = isEndingRequested(class_, { isTutor });
  const isCanceledOnce = !!sessions?.some(isCanceled);
  const isWritten = !!sessions && due === 0;
  const canGoOn = isWritten && !isCanceledOnce && !isEnding && !nextPlan;

  let notice: TutorNotice | undefined;
  if (isTutor && canGoOn && lessonType !== 'short_term') {
    notice = isTrial ? 'requestAfterTrial' : 'requestNextMonth';
  }
  let step: RunningStep | undefined;
  if (isTutor && due > 0 && !isEnding) {
    step = isMakeUpJournalDue(class_) ? 'makeUpJournal' : 'journal';
  }
  if (!isTutor && isTrial && canGoOn && !finishedAt) step = 'continueTrial';

  const state = nextPlan?.paymentState;
  return {
    /** The viewer has asked for the end. */
    isEnding,
    isPaymentRequested:
      isTutor && !!state && !isRefused(state) && state !== 'completed' && state !== 'scheduled',
    notice,
    step,
  };
}

/** Where the journal button leads: to the make-up lessons, or to the form, for one of them or not. */
export function journalTargetOf(class_: EscrowClass): { isInDetail?: boolean; sessionId?: Id } {
  const { lessonType, plan } = class_;
  if (lessonType === 'demo_class') return { sessionId: plan?.sessions?.find(isMakeUp)?.id };
  return { isInDetail: isMakeUpJournalDue(class_) };
}

/** The tutor has to say how a class goes on: its card and the list's chip draw attention to it. */
export function needsTutor(class_: EscrowClass): boolean {
  const { lessonType, nextPlan, plan } = class_;
  if (nextPlan || isEndingRequested(class_, { isTutor: true })) return false;
  return lessonType === 'demo_class' || settlementsOf(plan).length === plan?.totalSessionCount;
}
