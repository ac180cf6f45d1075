/*
 * Builds what a viewer sees of escrow lessons out of the records in town. The views nest: a class
 * holds its current and next plan, a plan its sessions and settlements, and a payment the classes
 * and sessions it is for. barePayment and partiesOf end the nesting, since they call none of the
 * larger views. Tutor and parent get different lists and amounts, so viewerId or isTutor is handed
 * down through the calls. The views build new objects and assign nothing to the stored records.
 */
import { canWriteReview, reviewOf } from '../deals';
import type { EscrowClass, EscrowPlan, EscrowSession, EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';
import { sameId } from '@/utils/ids';
import type { StoredOffer } from '../records/offer';
import {
  isSettled,
  type ParentEntry,
  type StoredClass,
  type StoredPayment,
  type StoredPlan,
  type StoredSession,
} from '../records/safePayment';
import { gainsOf, usageFeeOf } from '../records/usageFee';
import {
  amountOf,
  classesOf,
  keptOf,
  offerOfClass,
  paymentOf,
  paymentsOf,
  periodsOf,
  plansOf,
  paidForTrial,
  sessionsOf,
  shareOfUsageFee,
} from '../safePayment';
import type { Town } from '../town';
import { memberSeenBy } from './account';

/**
 * Both the amount shown inside a session and the rows of settlementsOf take their state from here,
 * so the two agree.
 */
const settlementState = (session: StoredSession) =>
  isSettled(session) ? ('completed' as const) : ('in_progress' as const);

/** The two who meet, as classes and payments name them. */
export function partiesOf(town: Town, offer: StoredOffer, viewerId?: string): LessonOffer {
  // Joins the two directly and not through offerSeenBy. That one calls safePaymentOf, which comes
  // back here through the classes, so using it would never end.
  const request = town.requests.get(offer.requestId)!;
  const tutor = town.tutors.get(offer.tutorId)!;
  return {
    id: offer.id,
    chatRoomId: offer.chatRoomId,
    tutorId: offer.tutorId,
    requestId: offer.requestId,
    request: {
      id: request.id,
      title: request.title,
      lessonGrade: request.lessonGrade,
      address: request.address,
      user: memberSeenBy(town, town.members.get(request.userId)!, viewerId),
    },
    tutor: {
      id: tutor.id,
      univInfo: tutor.univInfo,
      user: memberSeenBy(town, town.members.get(tutor.id)!, viewerId),
    },
    matching: { ...offer.benefit, ...offer.parentEntry },
  };
}

function sessionView(town: Town, session: StoredSession): EscrowSession {
  // The ids are taken out because the records they point to are put in their place. report and
  // settlement are taken out to be set again below, the settlement under another name and in
  // another form.
  const { classId, planId, paymentId, settlement, report, ...told } = session;
  const plan = town.plans.get(planId)!;
  const { seq, lessonType, totalSessionCount } = plan;
  const class_ = town.classes.get(classId)!;
  // Of the period that follows, a session tells just the state of its payment; without a next
  // period nextPlan is undefined.
  const { next } = periodsOf(town, class_);
  // This is the payment of the session itself, sent under the make-up names; the payment of a
  // period is found through its plan. A session without one leaves both fields undefined.
  const payment = town.payments.get(paymentId);
  return {
    ...told,
    title: told.type === 'make_up_session' ? '보충수업' : `${told.seq}회차`,
    plan: { seq, lessonType, totalSessionCount },
    class_: {
      id: classId,
      plan: { seq, totalSessionCount },
      nextPlan: next && { paymentState: paymentOf(town, next)?.state },
      escrowCanceledAt: class_.escrowCanceledAt,
      finishedAt: class_.finishedAt,
    },
    report,
    settlementTransaction: settlement && {
      id: settlement.id,
      type: 'settlement',
      state: settlementState(session),
      amount: settlement.amount,
    },
    makeUpSessionPaymentState: payment?.state,
    makeUpSessionPaymentTransaction: payment && barePayment(town, payment),
  };
}

/** A payment without what it is for. */
function barePayment(town: Town, payment: StoredPayment): EscrowTransaction {
  // Pulled out so that told lacks them: the links to plans, sessions and the offer, and marks such
  // as isReplaced and isFirst. Callers that need these read them from the stored payment. A field
  // added to StoredPayment goes out unless it is named here too.
  const {
    planIds,
    sessionIds,
    offerId,
    isReplaced,
    isFirst,
    issuedAt,
    paymentKey,
    createdAt,
    ...told
  } = payment;
  // The amount is worked out through amountOf on each call and set after the spread, so it wins
  // over a stored field of that name.
  return { ...told, type: 'payment', amount: amountOf(town, payment) };
}

/** The parent sees what was paid out of the fee, the tutor what arrived. */
const settlementsOf = (
  town: Town,
  sessions: StoredSession[],
  isTutor: boolean,
): EscrowTransaction[] =>
  sessions.flatMap((session) => {
    const { settlement, type } = session;
    // A session without a settlement gives an empty list, which flatMap drops, so the result can
    // be shorter than the sessions.
    if (!settlement) return [];
    const plan = town.plans.get(session.planId)!;
    const state = settlementState(session);
    // Just the tutor's view of a normal session is reduced. With a settlement of 100,000 and a
    // share of 20,000 the tutor sees 80,000 and the parent 100,000; for a make-up session both see
    // the full amount.
    const kept = isTutor && type === 'normal_session' ? shareOfUsageFee(town, plan, session) : 0;
    return {
      id: settlement.id,
      type: 'settlement',
      state,
      amount: settlement.amount - kept,
      completedAt: state === 'completed' ? settlement.startedAt : undefined,
      description: '정산 진행중',
      plan: { seq: plan.seq, title: titleOf(plan), totalSessionCount: plan.totalSessionCount },
      session: sessionView(town, session),
    };
  });

/**
 * Period 0 is the trial lesson and has its own title; from 1 on the number counts months, so seq 2
 * reads 2개월.
 */
const titleOf = ({ seq }: StoredPlan) => (seq === 0 ? '시범과외' : `${seq}개월`);

function planView(town: Town, plan: StoredPlan, isTutor: boolean): EscrowPlan {
  const { classId, paymentId, ...told } = plan;
  const payment = paymentOf(town, plan);
  // sessionsOf gives the sessions of the whole class, so they are narrowed to this plan. The
  // settlements below are drawn from the same narrowed list.
  const sessions = sessionsOf(town, classId).filter(({ planId }) => planId === plan.id);
  return {
    ...told,
    title: titleOf(plan),
    paymentState: payment?.state,
    paymentTransaction: payment && barePayment(town, payment),
    transactions: settlementsOf(town, sessions, isTutor),
    sessions: sessions.map((session) => sessionView(town, session)),
    matching: { usageFee: usageFeeOf(plan) },
  };
}

/** What the viewer has written, or may write, about the lessons of the class. */
function reviewableDeal(town: Town, { id, offerId }: StoredClass, viewerId?: string) {
  // An offer can hold several matchings, so the latest one that names this class is taken. The
  // offer has to exist, but a matching need not.
  const deal = town.offers.get(offerId)!.matchings.findLast(({ class_ }) => sameId(class_?.id, id));
  // An empty object adds nothing when the caller spreads it, so the class is still shown without
  // these fields.
  if (!deal) return {};
  const { completedAt, firstLessonDate, lessonFee, lessonType } = deal;
  const review = reviewOf(town, { offerId, classId: id, userId: viewerId });
  // The review is looked up before this, because canWriteReview decides on the same fields that
  // are sent.
  const told = { completedAt, firstLessonDate, lessonFee, lessonType, review };
  return { ...told, canWriteReview: canWriteReview(told) };
}

/**
 * The fields of the decision win over those of the plan, and an undefined decision leaves the
 * matching as it was.
 */
const withDecision = (plan: EscrowPlan, decision: ParentEntry | undefined): EscrowPlan => ({
  ...plan,
  matching: { ...plan.matching, ...decision },
});

/**
 * The matching is layered: benefit first, then the deal, then for a trial the date and fee of the
 * continued lessons. While nothing is decided about continuing, those two are set to undefined and
 * so hide the values of the trial.
 */
export function classSeenBy(town: Town, class_: StoredClass, viewerId?: string): EscrowClass {
  const { offerId, createdAt, continued, benefit, ...told } = class_;
  const offer = offerOfClass(town, class_);
  // Either may be missing. Without a next period the stored decision alone stands in as nextPlan,
  // with an empty matching, and without a decision nextPlan is undefined.
  const { current, next } = periodsOf(town, class_);
  const parties = partiesOf(town, offer, viewerId);
  const isTutor = offer.tutorId === viewerId;
  const sessions = sessionsOf(town, class_.id);
  // paymentsOf gives the payments of the whole offer, which may have more than one class, so they
  // are matched through their plans. A payment for sessions alone has no planIds and drops out
  // here, while historyOf keeps it.
  const payments = paymentsOf(town, offerId).filter(
    ({ state, planIds }) =>
      state === 'completed' && planIds.some((id) => town.plans.get(id)!.classId === class_.id),
  );
  // A tutor gets the completed settlements as transactions, anyone else the completed payments.
  return {
    ...told,
    lessonType: current?.lessonType,
    subjects: current?.subjects,
    firstLessonDate: plansOf(town, class_.id)[0]?.firstLessonDate,
    lastLessonDate: sessions.findLast(({ report }) => report)?.report?.lessonDate,
    matching: {
      ...benefit,
      ...reviewableDeal(town, class_, viewerId),
      // What a trial cost says nothing about the lessons that may follow.
      ...(current?.lessonType === 'demo_class' && {
        firstLessonDate: continued?.firstLessonDate,
        lessonFee: continued?.lessonFee,
      }),
      paidDemoUsageFee: current && paidForTrial(town, current),
      request: { id: offer.requestId, user: parties.request!.user },
    },
    plan: current && planView(town, current, isTutor),
    nextPlan: next
      ? withDecision(planView(town, next, isTutor), continued)
      : continued && { ...continued, lessonType: 'normal', matching: {} },
    transactions: isTutor
      ? settlementsOf(town, sessions, isTutor).filter(({ state }) => state === 'completed')
      : payments.map((payment) => barePayment(town, payment)),
    offer: parties,
  };
}

/** A request for money, with the classes or lessons that it is for. */
export function paymentSeenBy(
  town: Town,
  payment: StoredPayment,
  viewerId?: string,
): EscrowTransaction {
  // The ids of a payment have to lead to stored records, since sessions and plans are read below
  // without a check.
  const sessions = payment.sessionIds.map((id) => town.sessions.get(id)!);
  const plans = payment.planIds.map((id) => town.plans.get(id)!);
  // Plans come before sessions, so the first class is that of the first plan if there is one. Two
  // plans of one class give its id twice, which the Set below reduces to one.
  const classIds = [...plans, ...sessions].map(({ classId }) => classId);
  const classes = [...new Set(classIds)].map((id) => {
    // The payment carries the offer itself, so it is not repeated in each class.
    const { offer: _, ...told } = classSeenBy(town, town.classes.get(id)!, viewerId);
    return told;
  });
  const offer = partiesOf(town, town.offers.get(payment.offerId)!, viewerId);
  // Starts from 0, so a payment for sessions alone has a usage fee of 0. The gains worked out from
  // it are spread before the offer's matching, whose fields win.
  const usageFee = plans.reduce((sum, plan) => sum + keptOf(town, plan), 0);
  // A rejected first payment is shown like a later one, with a single class_ in place of the list.
  const isFirst = payment.isFirst && payment.state !== 'rejected';
  const [class_] = classes;
  // Of the periods of the class only the one in question.
  const isNext = sameId(class_?.nextPlan?.id, plans[0]?.id);
  // If the payment is for the next period, plan is blanked and nextPlan stays; for another period
  // it is the other way round. Without plans asked is undefined, and class_ goes out with both.
  const asked = plans[0] && { ...class_, [isNext ? 'plan' : 'nextPlan']: undefined };
  return {
    ...barePayment(town, payment),
    plan: plans[0] && { seq: plans[0].seq, title: titleOf(plans[0]) },
    offer: { ...offer, matching: { ...gainsOf(usageFee), ...offer.matching } },
    classes: isFirst ? classes : undefined,
    class_: isFirst ? undefined : (asked ?? class_),
    sessions: sessions.length ? sessions.map((one) => sessionView(town, one)) : undefined,
    session:
      payment.state === 'rejected' && sessions[0] ? sessionView(town, sessions[0]) : undefined,
  };
}

/** The settlements of a class, and for the parent the payments; the latest first. */
export function historyOf(town: Town, class_: StoredClass, isTutor: boolean): EscrowTransaction[] {
  const sessions = sessionsOf(town, class_.id);
  const planIds = new Set(
    town.plans.filter((one) => one.classId === class_.id).map(({ id }) => id),
  );
  const sessionIds = new Set(sessions.map(({ id }) => id));
  // For a tutor the first condition fails on each payment, so the list is empty and just
  // settlements remain. A payment belongs to the class if one of its plans or one of its sessions
  // does.
  const payments = paymentsOf(town, class_.offerId).filter(
    (payment) =>
      !isTutor &&
      payment.state === 'completed' &&
      (payment.planIds.some((id) => planIds.has(id)) ||
        payment.sessionIds.some((id) => sessionIds.has(id))),
  );
  // A payment for several plans or sessions shows the first of each. Rows without completedAt are
  // compared as '9', which sorts after a date starting with 2, so in this descending order the
  // unfinished ones come first.
  return [
    ...payments.map((payment) => ({
      ...barePayment(town, payment),
      plan: payment.planIds[0] && planView(town, town.plans.get(payment.planIds[0])!, isTutor),
      session:
        payment.sessionIds[0] && sessionView(town, town.sessions.get(payment.sessionIds[0])!),
    })),
    ...settlementsOf(town, sessions, isTutor),
  ].sort((a, b) =>
    (b.completedAt ?? '9').localeCompare(a.completedAt ?? '9'),
  ) as EscrowTransaction[];
}

/**
 * The reversal works in place, but on the new list that filter and map have made, so the stored
 * order is untouched.
 */
export const reportsOf = (town: Town, class_: StoredClass) =>
  sessionsOf(town, class_.id)
    .filter(({ report }) => report)
    .map((session) => reportView(town, session)!)
    .reverse();

/**
 * sessionView puts the report into the session, so it is blanked there to keep it from going out
 * twice, and it leaves classId out, so that is added again. A session without a report gives
 * undefined.
 */
export const reportView = (town: Town, session: StoredSession) =>
  session.report && {
    ...session.report,
    classId: session.classId,
    sessionId: session.id,
    session: { ...sessionView(town, session), report: undefined, classId: session.classId },
  };

export const sessionSeen = sessionView;

/** What a chat room tells of the payments of its consultation. */
export const safePaymentOf = (town: Town, offer: StoredOffer, viewerId?: string) => {
  // A scheduled request has not reached the parent yet.
  const payments = paymentsOf(town, offer.id).filter(
    ({ state }) => state !== 'scheduled' || offer.tutorId === viewerId,
  );
  // What comes from here is spread into the offer by offerSeenBy, so the classes and payments need
  // not name that offer again.
  const withoutOffer = <Told extends { offer?: unknown }>({ offer: _, ...told }: Told) => told;
  // A payment lands in one list at most: a replaced one goes out as a bare id, a completed one in
  // neither list, and the others in full. Classes still waiting for their payment are held back.
  return {
    classes: classesOf(town, offer.id)
      .filter(({ state }) => state !== 'wait_payment')
      .map((one) => withoutOffer(classSeenBy(town, one, viewerId))),
    transactions: payments
      .filter(({ isReplaced, state }) => !isReplaced && state !== 'completed')
      .map((payment) => withoutOffer(paymentSeenBy(town, payment, viewerId))),
    canceledTransactions: payments.filter(({ isReplaced }) => isReplaced).map(({ id }) => ({ id })),
  };
};
