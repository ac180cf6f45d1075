import { isFinished, isRunningClass } from '@/rules/class';
import { sameId, type Id } from '@/utils/ids';
import { Refusal } from './call';
import { countDeal } from './deals';
import type { StoredOffer } from './records/offer';
import {
  isDue,
  isSettled,
  isUnanswered,
  type StoredClass,
  type StoredPayment,
  type StoredPlan,
  type StoredSession,
} from './records/safePayment';
import { usageFeeOf } from './records/usageFee';
import { sayCard } from './rooms';
import type { Town } from './town';

/** A refusal that the app shows in the server's own words. */
export const alert = (alertMessage: string) => new Refusal('', { alertMessage });

export const classesOf = (town: Town, offerId: Id) =>
  town.classes.filter((one) => sameId(one.offerId, offerId));
export const plansOf = (town: Town, classId: Id) =>
  town.plans.filter((one) => sameId(one.classId, classId)).sort((a, b) => a.seq - b.seq);
export const sessionsOf = (town: Town, classId: Id) =>
  town.sessions.filter((one) => sameId(one.classId, classId));
export const paymentsOf = (town: Town, offerId: Id) =>
  town.payments.filter((one) => sameId(one.offerId, offerId));
export const offerOfClass = (town: Town, { offerId }: StoredClass) => town.offers.get(offerId)!;

export const paymentOf = (town: Town, { paymentId }: { paymentId?: number }) =>
  town.payments.get(paymentId);
export const isPaid = (town: Town, item: { paymentId?: number }) =>
  paymentOf(town, item)?.state === 'completed';

const reportsOf = (town: Town, { id }: StoredPlan) =>
  town.sessions.filter(
    ({ planId, type, report }) => planId === id && type === 'normal_session' && !!report,
  );

/** The period that runs, and the one after it as far as somebody has thought of it. */
export function periodsOf(town: Town, { id }: StoredClass) {
  const plans = plansOf(town, id);
  const paid = plans.filter((plan) => isPaid(town, plan));
  const current =
    paid.find((plan) => reportsOf(town, plan).length < plan.totalSessionCount) ??
    paid.at(-1) ??
    plans[0];
  return { current, next: current && plans.find(({ seq }) => seq > current.seq) };
}

/** The next period as far as the parent knows of it: a scheduled request has not been sent. */
export const isNextSent = (town: Town, class_: StoredClass) => {
  const { next } = periodsOf(town, class_);
  return !!next && paymentOf(town, next)?.state !== 'scheduled';
};

/** A month or a trial has been taught, and nobody has said whether it goes on. */
export function awaitsNext(town: Town, class_: StoredClass) {
  const { current, next } = periodsOf(town, class_);
  const isSettled = next || class_.continued || class_.escrowCanceledAtByTutor;
  if (!isRunningClass(class_) || isSettled || !isPaid(town, current)) return false;
  return (
    current.lessonType !== 'short_term' &&
    reportsOf(town, current).length >= current.totalSessionCount
  );
}

/** One lesson's part of an amount for the whole period: the last takes what rounding has left. */
function partOf(amount: number, { totalSessionCount: count }: StoredPlan, { seq }: StoredSession) {
  const part = Math.round(amount / Math.max(1, count));
  return seq < count ? part : amount - part * (count - 1);
}

/** What the tutor has paid for the trial already. */
export const paidForTrial = (town: Town, { classId, seq }: StoredPlan) => {
  const trial = seq === 1 && plansOf(town, classId).find((plan) => plan.seq === 0);
  return trial && isPaid(town, trial) ? usageFeeOf(trial) : 0;
};

/** What the service keeps of a period. */
export const keptOf = (town: Town, plan: StoredPlan) =>
  Math.max(0, usageFeeOf(plan) - paidForTrial(town, plan));

/** Each settlement of the first period leaves its share of the usage fee with the service. */
export const shareOfUsageFee = (town: Town, plan: StoredPlan, session: StoredSession) =>
  partOf(keptOf(town, plan), plan, session);

export const amountOf = (town: Town, { planIds, sessionIds }: StoredPayment) =>
  planIds.reduce((sum, id) => sum + town.plans.get(id)!.lessonFee, 0) +
  sessionIds.reduce((sum, id) => sum + (town.sessions.get(id)!.makeUpSessionLessonFee ?? 0), 0);

export function settle(town: Town, session: StoredSession) {
  const plan = town.plans.get(session.planId)!;
  session.settlement ??= {
    id: town.nextId(),
    amount: session.makeUpSessionLessonFee ?? partOf(plan.lessonFee, plan, session),
    startedAt: new Date().toISOString(),
  };
}

/** The money has arrived: the lessons may begin. */
export function completePayment(town: Town, payment: StoredPayment) {
  if (payment.state === 'completed') return;
  payment.state = 'completed';
  payment.completedAt = new Date().toISOString();
  const offer = town.offers.get(payment.offerId)!;
  const plans = payment.planIds.map((id) => town.plans.get(id)!);
  for (const plan of plans) {
    const { classId, seq, firstLessonDate, lessonFee, lessonType, subjects } = plan;
    const class_ = town.classes.get(classId)!;
    // The deal that the two may review.
    const isKnown = offer.matchings.some(
      (deal) => sameId(deal.class_?.id, classId) && deal.lessonType === lessonType,
    );
    if (!isKnown) {
      const { completedAt } = payment;
      const told = { firstLessonDate, lessonFee, lessonType, subjects, completedAt };
      const deal = { ...told, needPayFee: keptOf(town, plan) };
      offer.matchings.push({ key: town.nextId(), ...deal, class_: { id: classId } });
      countDeal(town, offer, deal);
    }
    if (isFinished(class_)) resume(class_);
    class_.state = 'in_progress';
    // The payback is for the trial and the first month.
    if (seq < 2) class_.benefit = { ...class_.benefit, firstLessonDate, lessonFee, lessonType };
    class_.continued = undefined;
  }
  // A make-up lesson may be paid after the last regular one.
  for (const id of payment.sessionIds) {
    const class_ = town.classes.get(town.sessions.get(id)!.classId)!;
    if (isFinished(class_)) resume(class_);
  }
  offer.matchingState = 'matching_complete';
  sayCard(town, offer, town.requests.get(offer.requestId)!.userId, {
    type: payment.sessionIds.length
      ? 'parent_payment_complete_make_up_session'
      : 'parent_payment_complete',
    title: '수업료 결제가 완료되었어요.',
    classIds: plans.map(({ classId }) => classId),
    invisibleButtonUserRole: ['tutor'],
  });
}

/** What comes by itself as time goes on. */
export function catchUp(town: Town) {
  const now = Date.now();
  for (const payment of town.payments.all()) {
    const { state, issuedAt = '', planIds, isReplaced } = payment;
    if (state === 'scheduled' && !isReplaced && isDue(town.plans.get(planIds[0])!, now)) {
      payment.state = 'requested';
      const offer = town.offers.get(payment.offerId)!;
      const class_ = town.classes.get(town.plans.get(planIds[0])!.classId)!;
      class_.continued = undefined;
      sayCard(town, offer, offer.tutorId, {
        type: 'tutor_request_payment',
        title: '다음 수업료를 요청했어요.',
        transaction: { id: payment.id, state: 'requested', class_: { id: class_.id } },
      });
    }
    const isAwaited = state === 'in_progress' || state === 'check_payment';
    if (isAwaited && now - Date.parse(issuedAt) >= town.depositDelay)
      completePayment(town, payment);
  }
  for (const session of town.sessions.all()) {
    if (!isUnanswered(session, now)) continue;
    session.report!.autoSettledAt = new Date().toISOString();
    settle(town, session);
  }
  for (const class_ of town.classes.filter(isRunningClass)) {
    const { current, next } = periodsOf(town, class_);
    if (current?.lessonType !== 'short_term' || next) continue;
    // Make-up lessons are paid by themselves, and those that nobody pays are not given.
    const isGiven = (one: StoredSession) => one.type === 'normal_session' || isPaid(town, one);
    const given = sessionsOf(town, class_.id).filter(isGiven);
    const regular = given.filter(({ type }) => type === 'normal_session');
    const isOver = regular.length >= current.totalSessionCount;
    if (isOver && given.every((one) => isSettled(one, now))) finish(class_);
  }
}

export function finish(class_: StoredClass) {
  class_.state = 'finished';
  class_.finishedAt ??= new Date().toISOString();
}

/** Lessons that had ended go on, and nobody wants their end any more. */
export const resume = (class_: StoredClass) =>
  Object.assign(class_, {
    state: 'in_progress',
    finishedAt: undefined,
    escrowCanceledAt: undefined,
    escrowCanceledAtByTutor: undefined,
  });

/** Files a request for money; one that still waited for the same is replaced. */
export function requestPayment(
  town: Town,
  offer: StoredOffer,
  wanted: Pick<StoredPayment, 'planIds' | 'sessionIds' | 'isFirst'>,
  state: StoredPayment['state'] = 'requested',
): StoredPayment {
  return town.payments.add({
    id: town.nextId(),
    offerId: offer.id,
    ...wanted,
    state,
    createdAt: new Date().toISOString(),
  });
}

/** Nobody takes back what is being paid for already. */
export function refuseIfPaying(payment: StoredPayment | undefined) {
  if (['in_progress', 'check_payment', 'completed'].includes(payment?.state ?? '')) {
    throw alert('학부모님이 이미 결제를 진행하고 있어 변경할 수 없어요.');
  }
}

export function replacePayment(payment: StoredPayment | undefined) {
  refuseIfPaying(payment);
  if (payment) payment.isReplaced = true;
}
