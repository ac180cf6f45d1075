/*
 * Carries a class under safe payment from the trial through plans, make-up lessons and reports to
 * the reward. The acting member goes in the query as userId wherever a class is concerned, the ids
 * of class, plan, session or transaction go in the address, and new data goes in the body. A
 * payment request returns a transaction; the answer to it names that transaction, while a change
 * or a cancellation names the plan or the session. Calls differ in the options they spread,
 * callerTells, callerFindsOut or isQuiet, so a new call has to choose how its failure is reported.
 */
import type {
  EscrowClass,
  EscrowPlan,
  EscrowSession,
  EscrowTransaction,
  SessionReport,
} from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { callerFindsOut, serverApi } from './serverApi';

const api = serverApi('EscrowServer');

/** The caller shows what the server says of a refusal. */
const callerTells = { needUsingAlertOrSystemMessage: true };
interface OfClass {
  userId: Id;
  classId: Id;
}
type OfPlan = OfClass & { planId: Id };
type OfSession = OfClass & { sessionId: Id };
type OfTransaction = OfClass & { transactionId: Id };

/**
 * Every field is optional because two calls share the shape: going on after the trial and changing
 * a plan request, where just a part may be sent.
 */
interface Continuation {
  lessonType?: string;
  subjects?: EscrowClass['subjects'];
  plan?: EscrowPlan;
  matching?: Pick<LessonMatching, 'firstLessonDate' | 'lessonFee'>;
  shortAgree?: boolean;
}

/**
 * Just the three bank fields, so that the calls by offer and by class take the same account and
 * nothing else of the matching.
 */
type RewardAccount = Pick<
  LessonMatching,
  'rewardBankName' | 'rewardBankAccountNumber' | 'rewardBankAccountHolder'
>;
/**
 * Date and fee are all that a caller may set of a make-up lesson; the session's other fields stay
 * out of the type.
 */
type MakeUpLesson = Pick<EscrowSession, 'makeUpSessionLessonDate' | 'makeUpSessionLessonFee'>;

type OfTransactionReply = { transaction: EscrowTransaction };

/** What happens with the lessons of a class under safe payment, and with its money. */
export const EscrowLessonClassApiService = {
  // The record is called `class_` in replies and bodies alike, as `class` is a reserved word and
  // could not be destructured under its own name.
  getClassDetail: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ class_: EscrowClass }>(path`/api/lesson/class/${classId}`, {
      query: { userId },
      signal,
    }),

  getClassTransactionList: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ transactions: EscrowTransaction[] }>(path`/api/lesson/class/${classId}/transaction`, {
      query: { userId },
      signal,
    }),

  // The title is nested under `class_` and sent alone, so the PATCH carries no other field of the
  // class.
  updateClassTitle: (userId: Id, classId: Id, title: string) =>
    api.patch(path`/api/lesson/class/${classId}`, {
      query: { userId },
      body: { class_: { title } },
      ...callerTells,
    }),

  /** What the parent has decided about going on after the trial. */
  getChangeToNormalEscrowClass: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ matching: Continuation['matching'] }>(
      path`/api/lesson/class/${classId}/continue/matching`,
      { query: { userId }, signal },
    ),

  // Uses the address that getChangeToNormalEscrowClass reads; DELETE takes the decision back.
  cancelchangeToNormalEscrowClass: ({ userId, classId }: OfClass) =>
    api.delete(path`/api/lesson/class/${classId}/continue/matching`, {
      query: { userId },
      ...callerTells,
    }),

  // The ids are split from the rest by name: userId goes to the query, classId to the address, and
  // the five listed fields to `class_`. A field added to Continuation has to be added here in both
  // places, or it will not be sent.
  changeToNormalEscrowClass: ({
    userId,
    classId,
    lessonType,
    subjects,
    plan,
    matching,
    shortAgree,
  }: OfClass & Continuation) =>
    api.patch<OfTransactionReply>(path`/api/lesson/class/${classId}/continue`, {
      query: { userId },
      body: { class_: { lessonType, subjects, plan, matching, shortAgree } },
      ...callerTells,
    }),

  // No body: the last part of the address names the step, as with discuss and consider below.
  finishDemoClass: ({ userId, classId }: OfClass) =>
    api.patch(path`/api/lesson/class/${classId}/finish`, { query: { userId }, ...callerTells }),

  // Passes `isQuiet` and not callerTells, unlike the other steps of a class. The reason may be
  // left out.
  cancelEscrowPayment: ({ userId, classId, reason }: OfClass & { reason?: string }) =>
    api.patch(path`/api/lesson/class/${classId}/cancel-escrow`, {
      query: { userId },
      body: { reason },
      isQuiet: true,
    }),

  discussNextEscrowPlan: ({ userId, classId }: OfClass) =>
    api.patch(path`/api/lesson/class/${classId}/discuss`, { query: { userId }, ...callerTells }),

  considerNextEscrowPlan: ({ userId, classId }: OfClass) =>
    api.patch(path`/api/lesson/class/${classId}/consider`, { query: { userId }, ...callerTells }),

  // Answers a request for a next plan as a whole. For class 7 and transaction 12 the POST goes to
  // /api/lesson/class/7/plan/transaction/12/payment, with the answer in the body.
  respondToNextPlanPayment: ({
    userId,
    classId,
    transactionId,
    answer,
  }: OfTransaction & { answer: 'accept' | 'reject' }) =>
    api.post(path`/api/lesson/class/${classId}/plan/transaction/${transactionId}/payment`, {
      query: { userId },
      body: { answer },
      ...callerTells,
    }),

  // Starts the exchange about a next plan, so there is no plan id to give yet.
  // modifyPlanPaymentRequest and cancelPlanPaymentRequest need that id later, and
  // respondToNextPlanPayment needs the transaction's.
  requestNextPlanPayment: ({ userId, classId, plan }: OfClass & { plan: EscrowPlan }) =>
    api.post<OfTransactionReply>(path`/api/lesson/class/${classId}/plan`, {
      query: { userId },
      body: { plan },
      ...callerTells,
    }),

  // Plan and class data are both optional and stand side by side in the body, so either can be
  // changed without the other.
  modifyPlanPaymentRequest: ({
    userId,
    classId,
    planId,
    plan,
    class_,
  }: OfPlan & { plan?: EscrowPlan; class_?: Continuation }) =>
    api.patch<OfTransactionReply>(path`/api/lesson/class/${classId}/plan/${planId}/payment`, {
      query: { userId },
      body: { class_, plan },
      ...callerTells,
    }),

  // Differs from modifyPlanPaymentRequest by the method alone: same address, DELETE instead of
  // PATCH, and no body.
  cancelPlanPaymentRequest: ({ userId, classId, planId }: OfPlan) =>
    api.delete(path`/api/lesson/class/${classId}/plan/${planId}/payment`, {
      query: { userId },
      ...callerTells,
    }),

  // `state` is a plain string, so the compiler does not catch a misspelt one.
  getMakeUpSessions: (
    { userId, classId, state }: OfClass & { state: string },
    signal?: AbortSignal,
  ) =>
    api.get<{ sessions: EscrowSession[] }>(path`/api/lesson/class/${classId}/session/make-up`, {
      query: { userId, state },
      signal,
    }),

  // The state is fixed to 'wait_payment', and the reply is grouped: it lists transactions, where
  // getMakeUpSessions lists sessions.
  getNeedPaymentMakeUpSessions: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ transactions: EscrowTransaction[] }>(
      path`/api/lesson/class/${classId}/session/make-up/by-transaction`,
      { query: { userId, state: 'wait_payment' }, signal },
    ),

  // Takes several lessons at once and gets one transaction for all of them, which
  // respondToMakeUpSessionPayment then answers session by session.
  requestMakeUpSessionPayment: ({
    userId,
    classId,
    sessions,
  }: OfClass & { sessions: MakeUpLesson[] }) =>
    api.post<OfTransactionReply>(path`/api/lesson/class/${classId}/session/make-up`, {
      query: { userId },
      body: { sessions },
      ...callerTells,
    }),

  /** None accepted: the whole request is refused. */
  respondToMakeUpSessionPayment: ({
    userId,
    classId,
    transactionId,
    acceptedSessionIds,
  }: OfTransaction & { acceptedSessionIds: Id[] }) =>
    api.post(
      path`/api/lesson/class/${classId}/session/make-up/transaction/${transactionId}/payment`,
      { query: { userId }, body: { acceptedSessionIds }, ...callerTells },
    ),

  // Changes one lesson, named by its session id, although the request may have held several.
  modifyMakeUpSessionPaymentRequest: ({
    userId,
    classId,
    sessionId,
    session,
  }: OfSession & { session: MakeUpLesson }) =>
    api.patch<OfTransactionReply>(
      path`/api/lesson/class/${classId}/session/make-up/${sessionId}/payment`,
      { query: { userId }, body: { session }, ...callerTells },
    ),

  // Withdraws a single lesson; to withdraw a request of three lessons takes three calls.
  cancelMakeUpSessionPaymentRequest: ({ userId, classId, sessionId }: OfSession) =>
    api.delete(path`/api/lesson/class/${classId}/session/make-up/${sessionId}/payment`, {
      query: { userId },
      ...callerTells,
    }),

  // Unlike the reads of class and transactions above, the report reads spread callerTells, so a
  // screen that uses them has to handle a refusal itself.
  getSessionReportList: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ reports: SessionReport[] }>(path`/api/lesson/class/${classId}/report`, {
      query: { userId },
      signal,
      ...callerTells,
    }),

  // Needs a real session id: the default of 0 exists in sendSessionReport and not here.
  getSessionReportDetail: ({ userId, classId, sessionId }: OfSession, signal?: AbortSignal) =>
    api.get<{ report: SessionReport }>(
      path`/api/lesson/class/${classId}/session/${sessionId}/report`,
      { query: { userId }, signal, ...callerTells },
    ),

  /** Session 0 is the next regular lesson. */
  sendSessionReport: ({
    userId,
    classId,
    sessionId = 0,
    report,
  }: OfClass & { sessionId?: Id; report: SessionReport }) =>
    api.post<{ report: SessionReport }>(
      path`/api/lesson/class/${classId}/session/${sessionId}/report`,
      { query: { userId }, body: { report }, ...callerFindsOut },
    ),

  // Confirming and cancelling are steps below the report's address, so that a PATCH need not say
  // in its body which one is meant.
  confirmSessionReport: ({ userId, classId, sessionId }: OfSession) =>
    api.patch(path`/api/lesson/class/${classId}/session/${sessionId}/report/confirm`, {
      query: { userId },
      ...callerFindsOut,
    }),

  // The reason is required here, while cancelEscrowPayment can do without one.
  cancelSessionOnReport: ({ userId, classId, sessionId, reason }: OfSession & { reason: string }) =>
    api.patch(path`/api/lesson/class/${classId}/session/${sessionId}/report/cancel`, {
      query: { userId },
      body: { reason },
      ...callerFindsOut,
    }),

  // Same address as reading and sending the report; the method makes the difference.
  deleteSessionReport: ({ userId, classId, sessionId }: OfSession) =>
    api.delete(path`/api/lesson/class/${classId}/session/${sessionId}/report`, {
      query: { userId },
      ...callerFindsOut,
    }),

  getClassRewardInfo: ({ userId, classId }: OfClass, signal?: AbortSignal) =>
    api.get<{ matching: LessonMatching }>(path`/api/lesson/class/${classId}/reward`, {
      query: { userId },
      signal,
    }),

  // For an account that is tied to an offer: offerId stands where the next call has classId, and
  // the body is the same.
  sendEscrowRewardAccountInfoOffer: ({
    userId,
    offerId,
    matching,
  }: {
    userId: Id;
    offerId: Id;
    matching: RewardAccount;
  }) =>
    api.post(path`/api/lesson/offer/${offerId}/reward/account`, {
      query: { userId },
      body: { matching },
      ...callerTells,
    }),

  // Posts below the address that getClassRewardInfo reads, and sends the account under `matching`,
  // the name under which that reply comes.
  sendEscrowRewardAccountInfo: ({
    userId,
    classId,
    matching,
  }: OfClass & { matching: RewardAccount }) =>
    api.post(path`/api/lesson/class/${classId}/reward/account`, {
      query: { userId },
      body: { matching },
      ...callerTells,
    }),

  /** The parent says that the money is on its way. */
  sendPaymentComplete: ({ userId, transactionId }: { userId: Id; transactionId: Id }) =>
    api.post(path`/api/lesson/class/payment/${transactionId}/complete`, {
      query: { userId },
      ...callerTells,
    }),

  // One read for a transaction of any kind: the address holds neither plan nor make-up, so the
  // caller need not know which it is.
  getEscrowPaymentRequestInfo: (
    { userId, classId, transactionId }: OfTransaction,
    signal?: AbortSignal,
  ) =>
    api.get<OfTransactionReply>(path`/api/lesson/class/${classId}/payment/${transactionId}`, {
      query: { userId },
      signal,
      ...callerTells,
    }),

  // The member's id goes both in the address and in the query. The default for `type` applies when
  // it is left out or undefined, not for an empty string.
  sendEscrowTooltipLogInChatRoom: ({
    userId,
    type = 'toolTip',
    chatRoomId,
  }: {
    userId: Id;
    type?: string;
    chatRoomId: Id;
  }) => api.post(path`/api/user/${userId}/send/log`, { query: { userId, type, chatRoomId } }),
};
