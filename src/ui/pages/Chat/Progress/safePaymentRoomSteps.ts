/*
 * Pure functions that pick, from the sorted classes and transactions of one side, the step a
 * button press leads to. A step is a plain object: `to` names the target and the other fields
 * carry the class, transaction or tab for it. Nothing navigates here, so the caller has to act on
 * what it gets. Each function tests its conditions from top to bottom and the first match wins,
 * which makes their order part of the rules. A single item mostly leads straight to that item,
 * several to a tab of the lesson list.
 */
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { SubTab } from '@/ui/hooks/goMyLessonListPage';

import type { ParentSide, TutorSide } from './safePaymentRoom';

/*
 * Where the buttons over the conversation lead under safe payment. One press opens one screen, or
 * nothing.
 */

/** The member's lessons: those with the other member of the room, or with everybody. */
interface ToLessons {
  to: 'lessons';
  subTab: SubTab;
  isWithThisMember: boolean;
}
/**
 * The class may be undefined, since it is often the first entry of a list that can be empty;
 * `openClass` in useOpenRoom does nothing in that case.
 */
interface ToClass {
  to: 'class';
  class_: EscrowClass | undefined;
}

/**
 * The tutor's steps keep the default, the other member's lessons. The parent's steps pass false,
 * save the one for several classes in progress.
 */
const lessons = (subTab: SubTab, isWithThisMember = true): ToLessons => ({
  to: 'lessons',
  subTab,
  isWithThisMember,
});

export type TutorStep =
  | ToLessons
  | ToClass
  /** The form of a payment request. With a class it is about what follows the trial. */
  | { to: 'request'; class_?: EscrowClass }
  | { to: 'sentRequest'; transaction: EscrowTransaction }
  | undefined;

/**
 * Two or more waiting requests go to the list before anything else is looked at; with one or none
 * the later checks decide.
 */
export function tutorRequestStep(side: TutorSide): TutorStep {
  const { length: waiting } = side.tutorSendPaymentRquestAndWaitingParentPaymentTransactions;
  if (waiting > 1) return lessons('wait_payment');
  if (side.parentFirstMakeDecision) return { to: 'request' };
  // One continued class opens the form with that class; none or several leave no single class to
  // fill in, so the list opens.
  if (side.someParentFirstChangeToNormal) {
    const continued = side.parentFirstChangeToNormalClasses ?? [];
    return continued.length === 1
      ? { to: 'request', class_: continued[0] }
      : lessons('wait_payment');
  }
  const isRejected =
    side.existClassAndallPaymentRequestRejected || side.noClassAndAllPaymentRequestRejected;
  return isRejected ? lessons('wait_payment') : { to: 'request' };
}

export function tutorWaitingStep(side: TutorSide): TutorStep {
  if (side.allTutorFirstChangeToNormal) {
    // Finished classes count only where `onGoingClasses` is missing; of the list taken, the first
    // class is opened.
    return { to: 'class', class_: (side.onGoingClasses ?? side.finishedClasses)?.[0] };
  }
  const [transaction, ...more] = side.tutorSendPaymentRquestAndWaitingParentPaymentTransactions;
  if (!transaction) return undefined;
  const { length: makeUps } =
    side.tutorSendPaymentRquestAndWaitingParentPaymentTransactionsMakeUpSession;
  // One request and no make-up session opens that request; one request and one make-up session are
  // already two things, so the list opens.
  return more.length > 0 || makeUps > 0
    ? lessons('wait_payment')
    : { to: 'sentRequest', transaction };
}

/**
 * Classes in progress go before rejected requests, and those before finished classes. With no
 * class at all and no rejection, the finished tab opens.
 */
export function tutorClassesStep(side: TutorSide): TutorStep {
  const { onGoingClasses = [], finishedClasses = [] } = side;
  if (onGoingClasses.length === 1) return { to: 'class', class_: onGoingClasses[0] };
  if (onGoingClasses.length > 1) return lessons('in_progress');
  if (side.noClassAndsomePaymentRequestRejected) return lessons('wait_payment');
  return finishedClasses.length === 1
    ? { to: 'class', class_: finishedClasses[0] }
    : lessons('finished');
}

export type ParentStep =
  | ToLessons
  | ToClass
  | { to: 'pay'; transaction: EscrowTransaction }
  /** What the parent has decided. With a class it is about what follows the trial. */
  | { to: 'decision'; class_?: EscrowClass }
  | undefined;

export function parentPayStep(side: ParentSide): ParentStep {
  const { needPaymentTransactions: waiting = [] } = side;
  if (waiting.length === 1) return { to: 'pay', transaction: waiting[0] };
  // Reached with none or with several to pay; without the flag the press opens nothing.
  return side.somePlansAndSessionsWaitingPayment ? lessons('wait_payment', false) : undefined;
}

export function parentClassesStep(
  side: ParentSide,
  classes: readonly EscrowClass[] = [],
): ParentStep {
  const { finishedClasses = [], inProgressToFinishedClasses = [] } = side;
  if (side.allClassFinished) {
    return finishedClasses.length > 1
      ? lessons('finished', false)
      : { to: 'class', class_: finishedClasses[0] };
  }
  if (side.isInProgressToFinishedClassesMoreThanOne) return lessons('in_progress');
  // The `classes` argument is only a fallback for when the side holds no class in progress.
  return { to: 'class', class_: inProgressToFinishedClasses[0] ?? classes[0] };
}

export function parentContinuedStep({
  changeToNormalParentFirstClasses: continued = [],
}: ParentSide): ParentStep {
  return continued.length === 1
    ? { to: 'decision', class_: continued[0] }
    : lessons('wait_payment', false);
}
