/*
 * Runs a class that is paid by periods: its title, the requests for further periods, the decision
 * to go on or stop, the answers to payments, and the reward. A new request replaces the old
 * payment, removes the old plan, adds a new one and files a payment for it; a chat card follows
 * when the parent should hear of it. The class also holds the parent's wish to continue, which the
 * tutor's request takes over once it is due. Handlers go through ownClass first, apart from a few
 * checks on the body or on a class already gone.
 */
import type { LessonMatching } from '@/records/matching';
import { isFinished } from '@/rules/class';
import { sameId } from '@/utils/ids';
import { type Call, type Operations, Refusal } from '../../call';
import { reviewOf } from '../../deals';
import {
  isDue,
  type ParentEntry,
  type StoredClass,
  type StoredPlan,
} from '../../records/safePayment';
import { gainsOf, usageFeeOf } from '../../records/usageFee';
import { sayCard } from '../../rooms';
import {
  alert,
  completePayment,
  finish,
  isNextSent,
  isPaid,
  paymentOf,
  periodsOf,
  refuseIfPaying,
  replacePayment,
  requestPayment,
  resume,
} from '../../safePayment';
import type { Town } from '../../town';
import { classSeenBy, historyOf, paymentSeenBy } from '../../views/safePayment';
import { asParent, asTutor, ownClass } from './access';
import {
  addPlan,
  answering,
  answerPayment,
  isSameEntry,
  sayWithdrawn,
  type WantedClass,
  type WantedPlan,
} from './offers';

/**
 * Each side has its own field, so one side's decision does not overwrite the other's.
 */
const mark = (class_: StoredClass, isTutor: boolean) => {
  const now = new Date().toISOString();
  if (isTutor) class_.escrowCanceledAtByTutor = now;
  else class_.escrowCanceledAt = now;
};

/** Files the request for a period, and tells the parent once it is due. */
function requestPlan(call: Call, plan: StoredPlan, replaced?: StoredPlan) {
  const { town } = call;
  const { offer, userId } = ownClass(call);
  const state = isDue(plan) ? 'requested' : 'scheduled';
  // Tells whether the replaced request had gone beyond scheduled, so that the parent may know of
  // it. Then the change is announced even if the new plan is not due yet. A first plan with the
  // same later date stays silent.
  const isKnown = replaced && paymentOf(town, replaced)?.state !== 'scheduled';
  const payment = requestPayment(town, offer, { planIds: [plan.id], sessionIds: [] }, state);
  // This link is what canceledTransactionId reads when the plan is itself replaced later.
  plan.paymentId = payment.id;
  const transaction = paymentSeenBy(town, payment, userId);
  if (state === 'scheduled' && !isKnown) return { transaction };
  sayCard(town, offer, userId, {
    type: replaced ? 'tutor_request_payment_again' : 'tutor_request_payment',
    title: replaced ? '수업료를 다시 요청했어요.' : '다음 수업료를 요청했어요.',
    transaction,
    canceledTransactionId: replaced?.paymentId,
  });
  return { transaction };
}

/** A period that nobody has paid yet may be asked for anew. */
function nextPlan(call: Call, { class_, wanted }: { class_: StoredClass; wanted: WantedClass }) {
  const { town } = call;
  const { current, next } = periodsOf(town, class_);
  // Lessons that have not begun have no next period: theirs is asked anew.
  const hasBegun = isPaid(town, current);
  // Picks the period to replace, if there is one. With period 1 paid and 2 already requested, 2
  // gives way to a new 2. With 1 paid and nothing after it, a new 2 is added. With 1 still unpaid,
  // it gives way to a new 1.
  const before = hasBegun ? next : current;
  // Whatever was said before: after the trial the lessons go on.
  if (hasBegun && current.lessonType === 'demo_class') resume(class_);
  // Stands after resume, so that a trial is judged as resume leaves it, and before the removal, so
  // that a refusal leaves the plans alone.
  if (isFinished(class_)) throw alert('이미 끝난 수업이에요.');
  if (before) {
    replacePayment(paymentOf(town, before));
    town.plans.remove(before.id);
  }
  // The trial's type is not the default for what follows: after demo_class that is normal. The
  // subjects stand after the spread, so an empty list falls back to those of the current period.
  const plan = addPlan(town, class_.id, before?.seq ?? current.seq + 1, {
    lessonType: current.lessonType === 'demo_class' ? 'normal' : current.lessonType,
    ...wanted,
    subjects: wanted.subjects?.length ? wanted.subjects : current.subjects,
  });
  // A due request takes the place of the parent's wish. While the plan is only scheduled, the wish
  // stays readable under continue/matching.
  if (isDue(plan)) class_.continued = undefined;
  return requestPlan(call, plan, before);
}

/** What the parent has not heard of gives way to what the parent says now. */
function dropUnsent(town: Town, class_: StoredClass) {
  const { next } = periodsOf(town, class_);
  // A next period that has already been sent stays; the parent has to answer that one.
  if (!next || isNextSent(town, class_)) return;
  replacePayment(paymentOf(town, next));
  town.plans.remove(next.id);
}

/**
 * Both sides use the same address. The tutor's call files the next period at once, while the
 * parent's call names only a first date and a fee, which are held on the class until the tutor
 * asks for payment.
 */
function continueTrial(call: Call) {
  const { class_, isTutor, offer, userId } = ownClass(call);
  const wanted = call.body<WantedClass & { matching?: ParentEntry }>('class_');
  if (isTutor) {
    const { current } = periodsOf(call.town, class_);
    // nextPlan may replace the payment of the current period, so outside a trial one that is being
    // paid has to be refused before that.
    if (current.lessonType !== 'demo_class') refuseIfPaying(paymentOf(call.town, current));
    return nextPlan(call, { class_, wanted });
  }
  const { firstLessonDate, lessonFee } = wanted.matching ?? {};
  // A fee of 0 is refused just like a missing one.
  if (!firstLessonDate || !lessonFee) throw alert('수업 정보를 확인해주세요.');
  if (isNextSent(call.town, class_)) {
    throw alert('선생님이 이미 정규수업 결제를 요청했어요. 요청 내용을 확인해주세요.');
  }
  resume(class_);
  const before = class_.continued;
  class_.continued = { firstLessonDate, lessonFee };
  // The same answer sent again ends here: no second card goes out, and a plan that the tutor has
  // scheduled in the meantime is not dropped.
  if (isSameEntry(before, class_.continued)) return {};
  dropUnsent(call.town, class_);
  sayCard(call.town, offer, userId, {
    type: 'parent_decide_class',
    title: '학부모님이 정규과외를 결정했어요.',
  });
  return {};
}

function changeRequest(call: Call) {
  const { town, params, whole } = call;
  const { class_ } = asTutor(ownClass(call));
  const before = town.plans.get(params.planId);
  // ownClass has checked only the class, so the plan named beside it must be shown to belong
  // there.
  if (!before || before.classId !== class_.id) throw alert('결제 요청을 찾을 수 없어요.');
  const { class_: wanted, plan } = whole<{ class_: WantedClass; plan: WantedPlan }>();
  // What is not sent is taken from the earlier plan. The plan details may come inside class_ or
  // beside it, and the inner ones win.
  const next: WantedClass = { ...before, ...wanted, plan: wanted?.plan ?? plan! };
  replacePayment(paymentOf(town, before));
  town.plans.remove(before.id);
  // The new plan takes over the old seq and with it the old place. The removed plan is still
  // passed on, because requestPlan needs its payment for the card.
  return requestPlan(call, addPlan(town, class_.id, before.seq, next), before);
}

/**
 * The outer call fixes the state and the inner one handles the request. Either side may set it
 * until the class is finished.
 */
const answerState = (state: StoredClass['state']) => (call: Call) => {
  const { class_ } = ownClass(call);
  if (isFinished(class_)) throw alert('이미 끝난 수업이에요.');
  class_.state = state;
};

const K = '/api/lesson/class/:classId';

export const classOperations: Operations = {
  [`GET ${K}`]: (call) => {
    const { class_, userId } = ownClass(call);
    return { class_: classSeenBy(call.town, class_, userId) };
  },
  [`PATCH ${K}`]: (call) => {
    const title = call.body<{ title?: string }>('class_').title?.trim();
    // Trimming comes first, so a title made of blanks counts as missing.
    if (!title) throw new Refusal('수업 이름을 입력해주세요.');
    const { class_, offer } = ownClass(call);
    class_.title = title;
    // The offer's matchings carry their own copy of the title, so those that point to this class
    // are renewed too.
    for (const deal of offer.matchings) {
      if (sameId(deal.class_?.id, class_.id)) deal.class_ = { id: class_.id, title };
    }
  },
  [`GET ${K}/transaction`]: (call) => {
    const { class_, isTutor } = ownClass(call);
    return { transactions: historyOf(call.town, class_, isTutor) };
  },
  [`GET ${K}/continue/matching`]: (call) => ({ matching: ownClass(call).class_.continued }),
  [`DELETE ${K}/continue/matching`]: (call) => {
    const { class_, offer, userId } = ownClass(call);
    // Without a standing wish nothing is dropped or said, so a second call does not announce the
    // withdrawal again.
    if (class_.continued) {
      dropUnsent(call.town, class_);
      sayWithdrawn(call.town, offer, userId);
    }
    class_.continued = undefined;
  },
  [`PATCH ${K}/continue`]: continueTrial,
  [`PATCH ${K}/finish`]: (call) => {
    const { class_, isTutor } = ownClass(call);
    // Going on can be settled by the tutor through a next period or by the parent through a wish.
    // Both are checked before mark, so a refused finish leaves no time behind.
    if (periodsOf(call.town, class_).next) throw alert('이미 다음 수업을 요청했어요.');
    if (class_.continued) throw alert('학부모님이 정규수업을 진행하기로 결정했어요.');
    mark(class_, isTutor);
    finish(class_);
  },
  [`PATCH ${K}/cancel-escrow`]: (call) => {
    const { class_, isTutor, userId } = ownClass(call);
    // Sets the same time as finishing does, but does not call finish; what was sent goes to the
    // log.
    mark(class_, isTutor);
    call.town.log('cancel-escrow', { userId, classId: class_.id, ...call.whole<object>() });
  },
  [`PATCH ${K}/discuss`]: answerState('in_discussion'),
  [`PATCH ${K}/consider`]: answerState('in_considering'),
  [`POST ${K}/plan`]: (call) => {
    const { class_ } = asTutor(ownClass(call));
    const plan = call.body<WantedPlan & Partial<WantedClass>>('plan');
    // The body has the plan and the class fields in one object, and nextPlan wants the plan
    // nested.
    return nextPlan(call, {
      class_,
      wanted: { lessonType: plan.lessonType, subjects: plan.subjects, plan },
    });
  },
  [`PATCH ${K}/plan/:planId/payment`]: changeRequest,
  [`DELETE ${K}/plan/:planId/payment`]: (call) => {
    // The class goes with its first request: whoever tries again after a lost answer finds neither.
    if (!call.town.classes.get(call.params.classId)) return;
    const { class_, offer, userId } = asTutor(ownClass(call));
    const plan = call.town.plans.get(call.params.planId);
    if (!plan || plan.classId !== class_.id) throw alert('결제 요청을 찾을 수 없어요.');
    replacePayment(paymentOf(call.town, plan));
    call.town.plans.remove(plan.id);
    // Without a current period the class has nothing left to stand on. If period 2 is withdrawn
    // while 1 remains, the class stays.
    if (!periodsOf(call.town, class_).current) call.town.classes.remove(class_.id);
    sayWithdrawn(call.town, offer, userId);
  },
  [`POST ${K}/plan/transaction/:transactionId/payment`]: (call) => {
    const { town, params } = call;
    const { offer, userId } = asParent(ownClass(call));
    const payment = town.payments.get(params.transactionId);
    // The card of a replaced request can still lie in the chat, so an answer to it has to be
    // refused here.
    if (!payment || payment.isReplaced) throw alert('취소된 결제 요청이에요.');
    // Anything but accept counts as a refusal, and the one answer holds for whatever plans the
    // payment covers.
    const isAccepted = call.body<string>('answer') === 'accept';
    answering(town, offer, userId, () => answerPayment(town, payment, 'planIds', () => isAccepted));
  },
  [`GET ${K}/payment/:transactionId`]: (call) => {
    const { userId, offer } = ownClass(call);
    const payment = call.town.payments.get(call.params.transactionId);
    // A payment of another offer is answered like a missing one, while a replaced one gets its own
    // message.
    if (!payment || payment.offerId !== offer.id) throw alert('결제 요청을 찾을 수 없어요.');
    if (payment.isReplaced) throw alert('취소된 결제 요청이에요.');
    return { transaction: paymentSeenBy(call.town, payment, userId) };
  },
  [`GET ${K}/reward`]: (call) => {
    const { class_, offer, userId } = ownClass(call);
    const review = reviewOf(call.town, { offerId: offer.id, classId: class_.id, userId });
    // Both paybacks are half a percent of this fee: 400,000 gives 2,000 each. The stored benefit
    // is spread after them, so a value already held there wins over the computed one.
    const fee = class_.benefit.lessonFee ?? 0;
    return {
      matching: {
        ...gainsOf(usageFeeOf(class_.benefit)),
        rewardLessonFee: fee,
        payback: fee * 0.005,
        reviewPayback: fee * 0.005,
        ...class_.benefit,
        offer: { id: offer.id, tutorId: offer.tutorId, review },
      } satisfies LessonMatching,
    };
  },
  [`POST ${K}/reward/account`]: (call) => {
    const { class_ } = asParent(ownClass(call));
    const account = call.body<LessonMatching>('matching');
    // The state stands last, so it becomes waiting whatever the body says; benefit fields that
    // were not sent keep their values.
    class_.benefit = { ...class_.benefit, ...account, benefitState: 'waiting' };
  },
  'POST /api/lesson/class/payment/:transactionId/complete': ({ town, params }) => {
    const payment = town.payments.get(params.transactionId);
    if (!payment || payment.isReplaced) throw alert('취소된 결제 요청이에요.');
    // Only a payment in progress moves on, so a repeated call does not set a later state back.
    // Without a deposit delay it is completed in the same call.
    if (payment.state === 'in_progress') payment.state = 'check_payment';
    if (town.depositDelay === 0) completePayment(town, payment);
  },
};
