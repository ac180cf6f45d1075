/*
 * Handles what tutor and parent agree on for one offer before lessons begin: the parent's
 * decision, the tutor's request for money and the parent's answer. A request creates classes in
 * `wait_payment`, a plan for each and one payment that covers them, linked by ids in both
 * directions. A new request replaces the classes still unpaid, and a partial answer splits the
 * payment. State changes are told to the other side by cards in the chat, so their order and
 * number matter as much as the stored records.
 */
import type { LessonMatching, LessonType } from '@/records/matching';
import type { NamedSubject } from '@/records/request';
import { isRunningClass } from '@/rules/class';
import { isWaitingForParent } from '@/rules/payment';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import type { StoredOffer } from '../../records/offer';
import type { ParentEntry, StoredPayment } from '../../records/safePayment';
import { openRoom, say, sayCard } from '../../rooms';
import { alert, classesOf, paymentsOf, replacePayment, requestPayment } from '../../safePayment';
import type { Town } from '../../town';
import { paymentSeenBy } from '../../views/safePayment';
import { roomSeenBy } from '../../views/room';
import { asParent, asTutor, ownOffer } from './access';

/**
 * `totalSessionCount` may be left out and then counts as 1.
 */
export interface WantedPlan {
  firstLessonDate: string;
  totalSessionCount?: number;
  lessonFee: number;
}

/**
 * Without a `lessonType` the class counts as a normal one. A 'demo_class' gets plan number 0.
 */
export interface WantedClass {
  lessonType?: LessonType;
  subjects?: NamedSubject[];
  plan: WantedPlan;
}

/**
 * Checks the plan before storing anything. Writing the test as `!(lessonFee > 0)` also catches a
 * missing fee or one that is no number. `paymentId` stays 0 until the caller has a payment to
 * link.
 */
export function addPlan(
  town: Town,
  classId: number,
  seq: number,
  { lessonType = 'normal', subjects = [], plan }: WantedClass,
) {
  if (!plan?.firstLessonDate || !(plan.lessonFee > 0)) throw alert('수업 정보를 확인해주세요.');
  return town.plans.add({
    id: town.nextId(),
    classId,
    seq,
    lessonType,
    subjects,
    firstLessonDate: plan.firstLessonDate,
    lessonFee: Number(plan.lessonFee),
    totalSessionCount: Math.max(1, Number(plan.totalSessionCount ?? 1)),
    createdAt: new Date().toISOString(),
    paymentId: 0,
  });
}

/**
 * The first request: one for all classes that it begins, and after an answer for those accepted.
 */
const openRequest = (town: Town, offer: StoredOffer): StoredPayment | undefined =>
  paymentsOf(town, offer.id).findLast(({ isFirst, isReplaced }) => isFirst && !isReplaced);

/** Once the tutor has asked for money, the parent answers that. */
function refuseIfAsked(town: Town, offer: StoredOffer) {
  // A request that is rejected, paid or already being paid is not one the parent still has to
  // answer, so it does not block.
  const payment = openRequest(town, offer);
  if (!payment || !isWaitingForParent(payment)) return;
  throw alert('선생님이 이미 수업료 결제를 요청했어요. 요청 내용을 확인해주세요.');
}

function requestClasses(call: Call) {
  const { town, body } = call;
  const { offer, userId } = asTutor(ownOffer(call));
  // Classes already paid for are left alone. The unpaid ones are replaced as a whole, not edited,
  // and their existence makes this a repeated request.
  const before = classesOf(town, offer.id).filter(({ state }) => state === 'wait_payment');
  const isRepeated = before.length > 0;
  // A payment knows its plans and not its classes, so it is matched through them. One shared class
  // is enough to replace it, which includes the separate payments that a partial refusal has left.
  for (const payment of paymentsOf(town, offer.id)) {
    const ids = payment.planIds.map((id) => town.plans.get(id)!.classId);
    if (before.some(({ id }) => ids.includes(id))) replacePayment(payment);
  }
  const replaced = paymentsOf(town, offer.id).findLast(({ isReplaced }) => isReplaced);
  const wanted = body<WantedClass[]>('classes');
  if (wanted.length === 0) throw alert('수업 정보를 확인해주세요.');
  for (const { id } of before) town.classes.remove(id);
  const plans = wanted.map((one) => {
    const class_ = town.classes.add({
      id: town.nextId(),
      offerId: offer.id,
      state: 'wait_payment',
      createdAt: new Date().toISOString(),
      benefit: { key: town.nextId() },
    });
    // A trial is number 0 and a first regular period number 1, so a period that follows a trial
    // can count on from it.
    return addPlan(town, class_.id, one.lessonType === 'demo_class' ? 0 : 1, one);
  });
  // Payment and plans refer to each other. The plans must exist first to give their ids, and
  // receive the payment's id right after.
  const payment = requestPayment(town, offer, {
    planIds: plans.map(({ id }) => id),
    sessionIds: [],
    isFirst: true,
  });
  for (const plan of plans) plan.paymentId = payment.id;
  // The request answers the parent's decision, which therefore no longer waits for the tutor.
  offer.parentEntry = undefined;
  if (offer.matchingState === 'matching_not') offer.matchingState = 'matching_ing';
  const transaction = paymentSeenBy(town, payment, userId);
  sayCard(town, offer, userId, {
    type: isRepeated ? 'tutor_request_payment_again' : 'tutor_request_payment',
    title: isRepeated ? '수업료를 다시 요청했어요.' : '안심결제로 수업료를 요청했어요.',
    transaction,
    canceledTransactionId: isRepeated ? replaced?.id : undefined,
  });
  return { transaction };
}

/** Splits what the parent does not want from what is paid. */
export function answerPayment(
  town: Town,
  payment: StoredPayment,
  member: 'planIds' | 'sessionIds',
  accepted: (id: number) => boolean,
) {
  // With plans 11, 12 and 13 and only 11 accepted, this payment keeps 11, while 12 and 13 each
  // move to a rejected payment. If none is accepted, this payment keeps 11 and turns to rejected
  // itself, so it is never left empty.
  const refused = payment[member].filter((id) => !accepted(id));
  const kept = payment[member].filter(accepted);
  // Once money is on its way the payment is no longer split. Refusing everything is an error, and
  // an answer that keeps something changes nothing.
  if (['in_progress', 'check_payment', 'completed'].includes(payment.state)) {
    if (kept.length === 0) throw alert('이미 결제를 진행하고 있는 수업이에요.');
    return;
  }
  if (refused.length === 0) return;
  // The tutor answers for each refused item on its own.
  const rest = kept.length > 0 ? refused : refused.slice(1);
  payment[member] = kept.length > 0 ? kept : refused.slice(0, 1);
  if (kept.length === 0) payment.state = 'rejected';
  for (const id of rest) {
    // The computed key comes last and overrides one of the two empty lists, so the new payment
    // holds just this item.
    const only = { planIds: [] as number[], sessionIds: [] as number[], [member]: [id] };
    const rejected = requestPayment(town, town.offers.get(payment.offerId)!, only, 'rejected');
    // The item has to follow its new payment, or it would still point to the one it was taken out
    // of.
    const item = member === 'planIds' ? town.plans.get(id)! : town.sessions.get(id)!;
    item.paymentId = rejected.id;
  }
}

/**
 * An answer that refuses nothing sends no card.
 */
export function sayRejected(town: Town, offer: StoredOffer, parentId: string, ids: Id[]) {
  if (ids.length === 0) return;
  sayCard(town, offer, parentId, {
    type: 'parent_reject_payment',
    title: '결제 요청을 거절했어요.',
    transactionIds: ids,
    invisibleButtonUserRole: ['parent', 'tutee'],
  });
}

const rejectedOf = (town: Town, offer: StoredOffer) =>
  paymentsOf(town, offer.id).filter(({ state, isReplaced }) => state === 'rejected' && !isReplaced);

/** What is told again, as its answer was lost, needs no second card. */
export const isSameEntry = (before: ParentEntry | undefined, now: ParentEntry) =>
  before?.firstLessonDate === now.firstLessonDate && before.lessonFee === now.lessonFee;

/** The other side's app learns from the card that nothing is agreed any more. */
export const sayWithdrawn = (town: Town, offer: StoredOffer, userId: string) =>
  sayCard(town, offer, userId, {
    type: 'cancel_scheduled_class',
    title: '예정된 수업이 취소되었어요.',
  });

/** Tells the tutor of what an answer has refused. */
export function answering(town: Town, offer: StoredOffer, parentId: string, run: () => void) {
  // The snapshot must be taken before `run`, which changes payments and adds new ones. The
  // difference is what this answer refused, so earlier refusals are not announced again.
  const before = new Set(rejectedOf(town, offer));
  run();
  const now = rejectedOf(town, offer).filter((payment) => !before.has(payment));
  sayRejected(
    town,
    offer,
    parentId,
    now.map(({ id }) => id),
  );
}

function answerClasses(call: Call) {
  const { town, body } = call;
  const { offer, userId } = asParent(ownOffer(call));
  // An empty list is a valid answer that refuses everything. A list that matches no plan of the
  // open request is an error instead, as otherwise it would count as a refusal of it.
  const ids = body<Id[]>('acceptedClassIds');
  const payment = openRequest(town, offer);
  if (!payment) throw alert('결제 요청을 찾을 수 없어요.');
  const isAccepted = (planId: number) =>
    ids.some((classId) => sameId(classId, town.plans.get(planId)!.classId));
  // Meant for a request that has been replaced.
  if (ids.length > 0 && !payment.planIds.some(isAccepted)) throw alert('취소된 결제 요청이에요.');
  answering(town, offer, userId, () => answerPayment(town, payment, 'planIds', isAccepted));
  return { transaction: paymentSeenBy(town, payment, userId) };
}

/** The same request once more, paid without the service's help, in a room of its own. */
function changeToDirect(call: Call) {
  const { town } = call;
  const { offer, userId } = asParent(ownOffer(call));
  // An earlier direct offer between the same two people is used again, so repeating the call opens
  // no second room.
  const known = town.offers.find(
    (one) =>
      one.tutorId === offer.tutorId &&
      one.paymentMethod === 'direct' &&
      town.requests.get(one.requestId)?.userId === userId,
  );
  const open = () => {
    const now = new Date().toISOString();
    const request = town.requests.get(offer.requestId)!;
    // The copied request and offer take over all fields, and the ones listed after the spread
    // replace what must not be shared: ids, dates, room, matchings, benefit and the escrow state.
    const copy = town.requests.add({
      ...request,
      id: String(town.nextId()),
      paymentMethod: 'direct',
      createdAt: now,
      updatedAt: now,
    });
    const id = town.nextId();
    const room = openRoom(town, id, [offer.tutorId, userId], now);
    const direct = town.offers.add({
      ...offer,
      id,
      requestId: copy.id,
      sentBy: userId,
      paymentMethod: 'direct',
      chatRoomId: room.id,
      isEscrowAgreed: undefined,
      parentEntry: undefined,
      benefit: {},
      matchings: [],
      matchingState: 'matching_ing',
      createdAt: now,
    });
    say(town, room, userId, '직접결제로 과외 상담을 받고 싶어요.');
    return direct;
  };
  const direct = known ?? open();
  const room = town.rooms.get(direct.chatRoomId)!;
  return { room: roomSeenBy(town, room, userId), isNewRoom: !known };
}

/**
 * Either answer is stored on the offer and told by a card. The refusal's card hides its button
 * from the tutor, who sent it.
 */
const answerOffer = (isEscrowAgreed: boolean) => (call: Call) => {
  const { offer, userId } = asTutor(ownOffer(call));
  offer.isEscrowAgreed = isEscrowAgreed;
  sayCard(
    call.town,
    offer,
    userId,
    isEscrowAgreed
      ? { type: 'escrow_possible_by_tutor', title: '선생님이 안심결제 상담에 동의했어요.' }
      : {
          type: 'escrow_refused_by_tutor',
          title: '선생님이 안심결제 상담을 거절했어요.',
          invisibleButtonUserRole: ['tutor'],
        },
  );
};

export const offerPayments: Operations = {
  'PATCH /api/lesson/offer/:offerId/escrow/agree': answerOffer(true),
  'PATCH /api/lesson/offer/:offerId/escrow/disagree': answerOffer(false),
  'PATCH /api/lesson/offer/:offerId/escrow/to-direct': changeToDirect,
  'POST /api/lesson/offer/:offerId/matching/escrow': (call) => {
    const { offer, userId } = asParent(ownOffer(call));
    const { firstLessonDate, lessonFee } = call.body<ParentEntry>('matching');
    if (!firstLessonDate || !(lessonFee > 0)) throw new Refusal('수업 정보를 확인해주세요.');
    // Checked before the entry is written, so a refused call leaves the earlier decision as it
    // was.
    refuseIfAsked(call.town, offer);
    const before = offer.parentEntry;
    offer.parentEntry = { firstLessonDate, lessonFee };
    offer.matchingState = 'matching_tutee';
    // The entry and state are stored either way. Sending the same date and fee twice yields one
    // card, while a changed fee yields another.
    if (isSameEntry(before, offer.parentEntry)) return;
    sayCard(call.town, offer, userId, {
      type: 'need_payment_request',
      title: '학부모님이 과외를 결정했어요. 수업료를 요청해주세요.',
    });
  },
  'DELETE /api/lesson/offer/:offerId/matching/escrow': (call) => {
    // Both sides may withdraw, unless a class is running. The parent is also stopped by an
    // unanswered request, and the tutor is not. The tutor's withdrawal sets `matching_not`, the
    // parent's returns to `matching_ing`.
    const { offer, userId, isTutor } = ownOffer(call);
    if (classesOf(call.town, offer.id).some(isRunningClass))
      throw alert('이미 수업이 진행 중이에요.');
    if (!isTutor) refuseIfAsked(call.town, offer);
    // Noted before the entry is cleared, since the card is sent only if there was a decision to
    // take back.
    const isNews = !!offer.parentEntry;
    offer.parentEntry = undefined;
    offer.matchingState = isTutor ? 'matching_not' : 'matching_ing';
    if (isNews) sayWithdrawn(call.town, offer, userId);
  },
  'POST /api/lesson/offer/:offerId/class': requestClasses,
  'GET /api/lesson/offer/:offerId/class/payment': (call) => {
    const { offer, userId } = ownOffer(call);
    const payment = openRequest(call.town, offer);
    if (!payment) throw alert('결제 요청을 찾을 수 없어요.');
    return { transaction: paymentSeenBy(call.town, payment, userId) };
  },
  'POST /api/lesson/offer/:offerId/class/payment': answerClasses,
  'POST /api/lesson/offer/:offerId/reward/account': (call) => {
    const { offer } = asParent(ownOffer(call));
    // `benefitState` comes after the spread, so it is 'waiting' whatever the body says.
    const account = { ...call.body<LessonMatching>('matching'), benefitState: 'waiting' };
    offer.benefit = { ...offer.benefit, ...account };
    // The account is merged into the offer's present classes as well, and fields that it does not
    // name, such as the `key` given on creation, are kept.
    for (const class_ of classesOf(call.town, offer.id)) {
      class_.benefit = { ...class_.benefit, ...account };
    }
  },
};
