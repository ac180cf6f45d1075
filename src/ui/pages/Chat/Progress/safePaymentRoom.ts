import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';
import type { LoginUser } from '@/records/user';
import { isDecidedByParent, isFinished, isRunningClass } from '@/rules/class';
import { isWaitingForParent } from '@/rules/payment';

/*
 * How far the two in a lesson's chat room have come with safe payment, told from the offer alone.
 * The bar over the conversation, its guide and the cards of the servers all read it here.
 *
 * Until the first payment there are no classes, only requests for money. A parent may decide before
 * the tutor asks: on the first lessons, or on those that follow (`nextPlan`).
 */

/** The tutor turned safe payment down; without an answer the question still stands. */
export const isSafePaymentRefused = (
  offer: Pick<LessonOffer, 'paymentMethod' | 'isEscrowAgreed' | 'tutor'> | undefined,
) =>
  offer?.paymentMethod === 'escrow' &&
  offer.isEscrowAgreed === false &&
  offer.tutor?.isEscrowAgreed !== true;

const isContinuedByParent = ({ nextPlan }: EscrowClass) =>
  !!nextPlan && !nextPlan.paymentTransaction;
const isTrial = ({ lessonType }: EscrowClass) => lessonType === 'demo_class';
const isMakeUp = ({ sessions }: EscrowTransaction) => !!sessions?.length;
const isRejected = ({ state }: EscrowTransaction) => state === 'rejected';
/** A scheduled request reaches the parent a week before the lessons. */
const isSent = (transaction: EscrowTransaction) =>
  isWaitingForParent(transaction) || transaction.state === 'scheduled';
const isOpen = ({ state }: EscrowTransaction) => state !== 'rejected' && state !== 'completed';

/** The two have said that there will be no lessons: what was told before counts no more. */
const isOver = ({ classes, matchingState }: Partial<LessonOffer> = {}) =>
  !classes?.length && matchingState === 'matching_not';

const all = <Item>(items: readonly Item[], test: (item: Item) => boolean) =>
  items.length > 0 && items.every(test);
const orAbsent = <Item>(items: Item[]) => (items.length > 0 ? items : undefined);

/** The room as the tutor has it. */
export function tutorSideOf(offer: LessonOffer | undefined, viewer?: LoginUser) {
  const { classes = [], transactions = [], matching } = offer ?? {};
  const hasClasses = classes.length > 0;
  const waiting = transactions.filter(isWaitingForParent);
  const rejected = transactions.filter(isRejected);
  const isAllRejected = all(transactions, isRejected);
  const continued = classes.filter(isContinuedByParent);

  const isEscrowPaymentOffer = offer?.paymentMethod === 'escrow';
  const hasAgreedForGood =
    offer?.tutor?.isEscrowAgreed === true || viewer?.tutors?.[0]?.isEscrowAgreed === true;
  const allTutorFirstChangeToNormal = all(
    classes,
    (one) => isTrial(one) && !!one.nextPlan?.paymentTransaction,
  );
  const someParentFirstChangeToNormal = continued.length > 0;
  const somePaymentRequestRejected = hasClasses && rejected.length > 0;

  return {
    // Whether safe payment is fine with the tutor.
    isEscrowPaymentOffer,
    isNotDecideEscrowAgreed:
      viewer?.userRole === 'tutor' &&
      isEscrowPaymentOffer &&
      !hasAgreedForGood &&
      offer.isEscrowAgreed === undefined,
    isOfferEscrowPaymentNotAgreed: isSafePaymentRefused(offer),

    // The parent has decided before the tutor asked for money.
    isOver: isOver(offer),
    parentFirstMakeDecision:
      !!matching?.firstLessonDate && !!matching.lessonFee && !hasClasses && !isAllRejected,
    someParentFirstChangeToNormal,
    parentFirstChangeToNormalClasses: hasClasses ? continued : undefined,

    // The tutor has asked for money.
    tutorSendPaymentRquestAndWaitingParentPaymentTransactions: waiting,
    tutorSendPaymentRquestAndWaitingParentPaymentTransactionsMakeUpSession:
      waiting.filter(isMakeUp),
    allTutorSendPaymentRquestAndWaitingParentPayment: !hasClasses && all(transactions, isSent),
    someTutorSendPaymentRquestAndWaitingParentPayment: transactions.some(isSent),
    everyTutorScheduledPayment: all(transactions, ({ state }) => state === 'scheduled'),
    allTutorFirstChangeToNormal,

    // The parent has turned requests down.
    rejectedTransactions: rejected,
    existClassAndallPaymentRequestRejected: hasClasses && isAllRejected,
    noClassAndAllPaymentRequestRejected: !hasClasses && isAllRejected,
    noClassAndsomePaymentRequestRejected: !hasClasses && rejected.length > 0,

    // The lessons, and whether money is to be asked for.
    parentPaidSomeAndNeedPaymentRequest:
      someParentFirstChangeToNormal || somePaymentRequestRejected,
    allPaidCompleted:
      hasClasses &&
      transactions.length === 0 &&
      !someParentFirstChangeToNormal &&
      !allTutorFirstChangeToNormal,
    onGoingClasses: orAbsent(classes.filter(isRunningClass)),
    finishedClasses: orAbsent(classes.filter(isFinished)),
    hasEscrowClassHistory: classes.some(({ state }) => !!state && state !== 'wait_payment'),
  };
}

/** The room as the parent or student has it. */
export function parentSideOf(offer: LessonOffer | undefined) {
  const { classes, transactions, matching } = offer ?? {};
  const isPaymentDoneClasses = !!classes?.length;
  const begun = classes?.filter(({ state }) => state !== 'wait_payment');
  const continued =
    classes?.filter(
      (one) =>
        one.nextPlan && (one.nextPlan.paymentState !== 'scheduled' || isDecidedByParent(one)),
    ) ?? [];

  const waiting = transactions?.filter(isWaitingForParent);
  const isNeedPaymentClassesExist = !!waiting?.length;
  const trials = classes?.filter(isTrial) ?? [];
  const isOneDemoClassPaymentDone = trials.length === 1 && trials[0]?.state !== 'wait_payment';
  const changeToNormalTutorPaymentReqeuestTransaction = transactions?.find(
    ({ class_ }) => class_?.nextPlan,
  );
  const allPlansAndSessionsWaitingPayment = all(transactions ?? [], isOpen);
  const isPaymentNeeded =
    isNeedPaymentClassesExist ||
    (isOneDemoClassPaymentDone && !!changeToNormalTutorPaymentReqeuestTransaction) ||
    allPlansAndSessionsWaitingPayment;

  return {
    isEscrowPaymentOffer: offer?.paymentMethod === 'escrow',
    isOfferEscrowPaymentNotAgreed: isSafePaymentRefused(offer),

    // The parent has decided before the tutor asked for money.
    addedInitialEscrowClassFirst:
      !isPaymentDoneClasses &&
      !isOver(offer) &&
      !!matching?.firstLessonDate &&
      !!matching.lessonFee,
    changeToNormalParentFirstClasses: all(continued, isDecidedByParent) ? continued : undefined,

    // The tutor has asked for money.
    needPaymentTransactions: waiting,
    somePlansAndSessionsWaitingPayment: !!transactions?.some(isOpen),
    noClassAndNeedPayment: !isPaymentDoneClasses && isPaymentNeeded,
    classExistAndNeedPayment: isPaymentDoneClasses && isPaymentNeeded,
    allPaymentDone: isPaymentDoneClasses && !isNeedPaymentClassesExist,

    // The lessons.
    inProgressToFinishedClasses: begun,
    isInProgressToFinishedClassesMoreThanOne: (begun?.length ?? 0) > 1,
    isOnGoingClassesMoreThanOne: (classes?.filter(isRunningClass).length ?? 0) > 1,
    finishedClasses: classes?.filter(isFinished),
    allClassFinished: all(classes ?? [], isFinished),
    needPayBackClasses: classes?.filter((one) => !one.matching?.benefitState),
  };
}

export type TutorSide = ReturnType<typeof tutorSideOf>;
export type ParentSide = ReturnType<typeof parentSideOf>;

export type TutorBar =
  | 'none'
  | 'classes'
  | 'agree'
  | 'waiting'
  | 'requestAndClasses'
  | 'waitingAndClasses'
  | 'requestUrgently'
  | 'request';

/** The one next step of the tutor. */
export function tutorBarOf(side: TutorSide, isTargetGone: boolean): TutorBar {
  if (isTargetGone) return side.hasEscrowClassHistory ? 'classes' : 'none';
  if (side.isOfferEscrowPaymentNotAgreed) return 'agree';
  const isSomeSent = side.someTutorSendPaymentRquestAndWaitingParentPayment;
  if (side.allTutorSendPaymentRquestAndWaitingParentPayment) return 'waiting';
  if (side.noClassAndsomePaymentRequestRejected && isSomeSent) return 'waiting';
  if (side.parentPaidSomeAndNeedPaymentRequest) return 'requestAndClasses';
  if (isSomeSent) return side.everyTutorScheduledPayment ? 'classes' : 'waitingAndClasses';
  if (side.allPaidCompleted) return 'classes';
  const isUrgent = side.parentFirstMakeDecision || side.noClassAndAllPaymentRequestRejected;
  return isUrgent && !side.isOver ? 'requestUrgently' : 'request';
}

export type ParentBar =
  'pay' | 'decided' | 'continuedAndClasses' | 'classes' | 'payAndClasses' | 'decide';

/** The one next step of the parent. */
export function parentBarOf(side: ParentSide): ParentBar {
  if (side.noClassAndNeedPayment) return 'pay';
  if (side.addedInitialEscrowClassFirst) return 'decided';
  if (side.changeToNormalParentFirstClasses) return 'continuedAndClasses';
  if (side.allPaymentDone) return 'classes';
  return side.classExistAndNeedPayment ? 'payAndClasses' : 'decide';
}

export type MatchingGuideStatus = 'need_payment' | 'wait_request' | 'wait_payment' | 'completed';

export function tutorGuideOf(side: TutorSide, isTargetGone: boolean): MatchingGuideStatus {
  if (isTargetGone) return 'completed';
  if (side.allTutorSendPaymentRquestAndWaitingParentPayment) return 'wait_payment';
  if (side.everyTutorScheduledPayment) return 'completed';
  if (side.someTutorSendPaymentRquestAndWaitingParentPayment) return 'wait_payment';
  if (side.parentPaidSomeAndNeedPaymentRequest) return 'wait_request';
  if (side.allPaidCompleted) return 'completed';
  const isRefused = side.noClassAndsomePaymentRequestRejected && !side.isOver;
  return isRefused ? 'wait_request' : 'need_payment';
}

export function parentGuideOf(side: ParentSide): MatchingGuideStatus {
  if (side.noClassAndNeedPayment) return 'wait_payment';
  if (side.addedInitialEscrowClassFirst) return 'wait_request';
  if (side.isOnGoingClassesMoreThanOne && side.changeToNormalParentFirstClasses) {
    return 'wait_request';
  }
  if (side.classExistAndNeedPayment) return 'wait_payment';
  return side.allPaymentDone ? 'completed' : 'need_payment';
}
