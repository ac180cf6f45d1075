import type { EscrowClass, EscrowPlan, EscrowSession, EscrowTransaction } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import { isFinished } from '@/rules/class';
import { type Id, sameId } from '@/utils/ids';

import { chatRoomCanceledTransactionState } from '../atoms/chat';
import { EscrowMatchigHistoryListState } from '../atoms/escrow';
import { LessonMatchingHistoryListState } from '../atoms/lessons';
import { changeClassList, classLists, reloadClassList } from '../hooks/classLists';
import { reloadClass } from '../hooks/useEscrowClass';
import { classes, offers, transactions } from '../records';
import { store } from '../store';
import { dropCall } from './calls';
import { waitingAfter } from './waitingPayments';

type Waiting = EscrowTransaction[];

/** A list that was never loaded stays so. */
const changeWaiting = (next: (waiting: Waiting) => Waiting) =>
  store.set(EscrowMatchigHistoryListState, (held) =>
    held?.waitingList ? { ...held, waitingList: next(held.waitingList) } : held,
  );
const changeRunning = (next: (running: EscrowClass[]) => EscrowClass[]) =>
  store.set(EscrowMatchigHistoryListState, (held) =>
    held?.inProgressList ? { ...held, inProgressList: next(held.inProgressList) } : held,
  );
const changeOffer = (offerId: Id | undefined, next: (waiting: Waiting) => Waiting) =>
  offers.change(offerId, ({ transactions }) =>
    transactions ? { transactions: next(transactions) } : {},
  );

const isOneOf =
  (sessions: readonly EscrowSession[]) =>
  ({ id }: EscrowSession) =>
    sessions.some((one) => sameId(one.id, id));

/** Make-up lessons stand in lists of their class, each with the request for its fee. */
function changeMakeUps(
  { class_, session, sessions = session ? [session] : [], ...request }: EscrowTransaction,
  isWithdrawn = false,
) {
  if (class_?.id === undefined || !sessions.length) return;
  const isAsked = isOneOf(sessions);
  changeClassList(classLists.payment_rejected, class_.id, (rows) =>
    rows.filter((one) => !isAsked(one)),
  );
  const asked = sessions.map((one) => ({
    ...one,
    makeUpSessionPaymentState: request.state,
    makeUpSessionPaymentTransaction: request,
  }));
  changeClassList(classLists.before_settlement, class_.id, (rows) =>
    isWithdrawn
      ? rows.filter((one) => !isAsked(one))
      : [
          ...rows.map((row) => asked.find(({ id }) => sameId(id, row.id)) ?? row),
          ...asked.filter((one) => !isOneOf(rows)(one)),
        ],
  );
}

/*
 * What happened under safe payment, to be told once the server has accepted it. Lists, pages and the
 * chat follow: whoever opened a form has nothing left to do.
 */

/** With its next period a trial that had ended may run again. */
function learnWhetherItRuns(id: Id | undefined) {
  const held = classes.get(id) ?? {};
  const isOver = isFinished(held) || !!held.escrowCanceledAt || !!held.escrowCanceledAtByTutor;
  if (held.lessonType === 'demo_class' && isOver) void reloadClass(id);
}

/** The tutor asks for money, or asks anew in the place of `replaced`. */
export function paymentRequested(request: EscrowTransaction, replaced?: EscrowTransaction) {
  const { class_, offer } = request;
  if (class_?.nextPlan) {
    const { id, nextPlan, subjects } = class_;
    classes.change(id, { nextPlan, ...(subjects && { subjects }) });
    learnWhetherItRuns(id);
  }
  if (replaced?.id !== undefined) {
    store.set(chatRoomCanceledTransactionState, (held = []) => [...held, { id: replaced.id }]);
  }
  const next = (waiting: Waiting) => waitingAfter(waiting, request, replaced?.id);
  changeWaiting(next);
  changeOffer(offer?.id ?? replaced?.offer?.id, next);
  changeMakeUps(request);
  dropCall({ name: 'escrow_class_rejected' });
}

/** The tutor takes a request back. */
export function paymentWithdrawn(request: EscrowTransaction) {
  const { id, class_, offer } = request;
  const next = (waiting: Waiting) => waiting.filter((one) => !sameId(one.id, id));
  changeWaiting(next);
  changeOffer(offer?.id, next);
  changeMakeUps(request, true);
  classes.change(class_?.id, ({ nextPlan }) =>
    sameId(nextPlan?.paymentTransaction?.id, id) ? { nextPlan: undefined } : {},
  );
  dropCall({ name: 'escrow_class_rejected' });
}

/** Where the money of a period stands shows on its class, too. */
function changePlan({ class_, sessions, state }: EscrowTransaction) {
  if (sessions?.length || !class_?.nextPlan || !state) return;
  classes.change(class_.id, ({ nextPlan }) =>
    nextPlan ? { nextPlan: { ...nextPlan, paymentState: state } } : {},
  );
}

/** Nothing is left for the parent to pay. */
const dropMakeUpRequest = ({ id, class_ }: EscrowTransaction) =>
  class_?.id !== undefined &&
  changeClassList(classLists.wait_payment, class_.id, (rows) =>
    rows.filter((one) => !sameId(one.id, id)),
  );

/** Only the server knows which lessons are to come, and how the payment is told. */
function reloadPaid({ class_ }: EscrowTransaction) {
  if (class_?.id === undefined) return;
  void reloadClassList(classLists.in_scheduled, class_.id);
  void reloadClassList(classLists.transactions, class_.id);
}

/** The classes whose lessons begin with the payment. */
function begunWith({ classes: first, class_, sessions }: EscrowTransaction): EscrowClass[] {
  if (first?.length) return first;
  return class_?.plan && !class_.nextPlan && !sessions?.length ? [class_] : [];
}

/** How far the parent has come with a request, and the account to pay into. */
export function paymentMoved(request: EscrowTransaction) {
  const { id, state, offer } = request;
  if (state === 'rejected') return paymentRefused(request);
  transactions.put(request);
  changePlan(request);
  if (state !== 'requested') dropCall({ name: 'lesson_class_tutor_payment_requested' });
  if (state !== 'completed') return;
  dropMakeUpRequest(request);
  reloadPaid(request);
  changeWaiting((waiting) => waiting.filter((one) => !sameId(one.id, id)));
  const begun = begunWith(request);
  const isOther = (held: EscrowClass) => !begun.some((one) => sameId(one.id, held.id));
  offers.change(offer?.id, ({ classes: held = [] }) => ({
    classes: [...held.filter(isOther), ...begun],
  }));
  changeRunning((running) => [
    ...begun.map((one) => ({ ...one, offer })),
    ...running.filter(isOther),
  ]);
}

/** The parent pays nothing of a request. */
export function paymentRefused(request: EscrowTransaction) {
  const refused: EscrowTransaction = { ...request, state: 'rejected' };
  transactions.put(refused);
  changePlan(refused);
  dropMakeUpRequest(refused);
  const next = (waiting: Waiting) => waiting.filter((one) => !sameId(one.id, request.id));
  changeWaiting(next);
  changeOffer(request.offer?.id, next);
  dropCall({ name: 'lesson_class_tutor_payment_requested' });
}

type Decision = Required<Pick<EscrowPlan, 'firstLessonDate' | 'lessonFee'>>;
interface Decided {
  offer: LessonOffer;
  /** The trial that goes on; without it the two begin. */
  classId?: Id;
}

/** What the parent has decided alone is told by the offer or by the trial, and has no id. */
const isDecision =
  ({ offer, classId }: Decided) =>
  (entry: EscrowTransaction) =>
    entry.id === undefined &&
    sameId(entry.offer?.id, offer.id) &&
    (classId === undefined ? !entry.class_ : sameId(entry.class_?.id, classId));

/** The parent has told date and fee before the tutor asks for money, or has changed them. */
export function decisionTold(decided: Decided, { firstLessonDate, lessonFee }: Decision) {
  const { offer, classId } = decided;
  const decision = { firstLessonDate, lessonFee };
  const isOld = isDecision(decided);
  const entry: EscrowTransaction =
    classId === undefined
      ? { offer: { ...offer, matching: { ...offer.matching, ...decision } } }
      : { offer, class_: { ...classes.get(classId), id: classId, nextPlan: decision } };
  changeWaiting((waiting) => [entry, ...waiting.filter((one) => !isOld(one))]);
  if (classId === undefined) {
    offers.change(offer.id, ({ matching }) => ({ matching: { ...matching, ...decision } }));
    return;
  }
  classes.change(classId, { nextPlan: decision });
  learnWhetherItRuns(classId);
}

/** The parent has thought better of it. `key` names what the deals know of it, if anything. */
export function decisionWithdrawn(decided: Decided, key?: Id) {
  const { offer, classId } = decided;
  const isOld = isDecision(decided);
  changeWaiting((waiting) => waiting.filter((one) => !isOld(one)));
  if (key !== undefined) {
    store.set(LessonMatchingHistoryListState, (rows) =>
      rows?.filter((row) => !sameId(row.key, key)),
    );
  }
  const nothing = { firstLessonDate: undefined, lessonFee: undefined };
  if (classId !== undefined) classes.change(classId, { nextPlan: undefined });
  else offers.change(offer.id, ({ matching }) => ({ matching: { ...matching, ...nothing } }));
}

/** The tutor will not teach whom the parent has decided on. */
export function decisionDeclined(decided: Decided) {
  decisionWithdrawn(decided);
  if (decided.classId === undefined) {
    offers.change(decided.offer.id, { matchingState: 'matching_not' });
  }
}

/** The mark of a side that wants to end safe payment for a class. The staff ends it. */
export const endStamp = (isTutor: boolean): Partial<EscrowClass> => ({
  [isTutor ? 'escrowCanceledAtByTutor' : 'escrowCanceledAt']: new Date().toISOString(),
});

export const endingAsked = (classId: Id | undefined, isTutor: boolean) =>
  classes.change(classId, endStamp(isTutor));

type PaybackAccount = Pick<
  LessonMatching,
  'rewardBankName' | 'rewardBankAccountHolder' | 'rewardBankAccountNumber'
>;

/** The parent has told where the payback goes to: of one class, or of all classes of an offer. */
export function paybackAsked(
  { classId, offerId }: { classId?: Id; offerId?: Id },
  account: PaybackAccount,
) {
  const ids =
    classId !== undefined ? [classId] : (offers.get(offerId)?.classes ?? []).map(({ id }) => id);
  for (const id of ids) {
    classes.change(id, ({ matching }) => ({
      matching: { ...matching, ...account, benefitState: 'waiting' },
    }));
  }
}
