/*
 * Checks that one payment or decision brings the waiting and running lists, the offer, the class,
 * the chat and the cached class lists into line. Before each test the shared store again holds one
 * refused request, id 1, for class 9 of offer 5, both in the waiting list and on the offer. The
 * tests then tell events through the change functions and read the atoms, records and query cache.
 */
import type { EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';

import { chatRoomCanceledTransactionState } from '../atoms/chat';
import { EscrowMatchigHistoryListState } from '../atoms/escrow';
import { LoginUserIDState } from '../atoms/session';
import { classLists } from '../hooks/classLists';
import { queryClient } from '../queryClient';
import { classes, offers } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import {
  decisionTold,
  decisionWithdrawn,
  endingAsked,
  paymentMoved,
  paymentRequested,
  paymentWithdrawn,
} from './safePayment';

const parties = { id: 5, request: { id: 6 }, tutor: { id: 7 } } as LessonOffer;
const refused: EscrowTransaction = {
  id: 1,
  state: 'rejected',
  offer: parties,
  class_: { id: 9, nextPlan: { paymentState: 'rejected', paymentTransaction: { id: 1 } } },
};
/**
 * Carries only the id of its offer, so the full `parties` expected in the waiting list must come
 * from what was held before.
 */
const again: EscrowTransaction = {
  id: 2,
  state: 'requested',
  offer: { id: 5 },
  class_: { id: 9, nextPlan: { paymentState: 'requested', paymentTransaction: { id: 2 } } },
};
/**
 * `classes` without a `class_` makes this a first payment: its class 20 begins to run when the
 * payment completes.
 */
const first: EscrowTransaction = {
  id: 3,
  state: 'requested',
  offer: parties,
  classes: [{ id: 20, state: 'in_progress', plan: { seq: 1 } }],
};
const waiting = () => store.get(EscrowMatchigHistoryListState)?.waitingList;

beforeEach(() => {
  store.set(ResetSessionAtoms);
  // Cleared here because paymentRequested appends to what is held, and a leftover id would show
  // beside { id: 1 }.
  store.set(chatRoomCanceledTransactionState, undefined);
  store.set(EscrowMatchigHistoryListState, {
    inProgressList: [{ id: 9, offer: parties, nextPlan: refused.class_?.nextPlan }],
    waitingList: [refused],
  });
  offers.put({ id: 5, transactions: [refused] });
});

test('a request that is sent again takes the place of the old one everywhere', () => {
  paymentRequested(again, refused);
  expect(waiting()).toMatchObject([{ id: 2, offer: parties }]);
  expect(offers.get(5)?.transactions).toMatchObject([{ id: 2 }]);
  expect(classes.get(9)?.nextPlan?.paymentState).toBe('requested');
  expect(store.get(EscrowMatchigHistoryListState)?.inProgressList).toMatchObject([
    { nextPlan: { paymentState: 'requested' } },
  ]);
  expect(store.get(chatRoomCanceledTransactionState)).toEqual([{ id: 1 }]);
});

test('a request that was taken back leaves the class without a next month', () => {
  // The next plan goes because its transaction has the same id as the withdrawn request, 1 in
  // both.
  paymentWithdrawn(refused);
  expect(waiting()).toEqual([]);
  expect(offers.get(5)?.transactions).toEqual([]);
  expect(classes.get(9)?.nextPlan).toBeUndefined();
});

test('a list that was never loaded stays so, and takes no other with it', () => {
  store.set(EscrowMatchigHistoryListState, { finishedList: [] });
  paymentRequested(again);
  paymentMoved({ ...first, state: 'completed' });
  expect(store.get(EscrowMatchigHistoryListState)).toEqual({ finishedList: [] });
});

test('lessons run once their first payment has come', () => {
  paymentRequested(first);
  // Only 'completed' moves entries between the lists, so requests 1 and 3 both still wait after
  // this.
  paymentMoved({ ...first, state: 'in_progress' });
  expect(waiting()).toHaveLength(2);
  const running = () => store.get(EscrowMatchigHistoryListState)?.inProgressList;
  expect(running()).toMatchObject([{ id: 9 }]);
  paymentMoved({ ...first, state: 'completed' });
  expect(waiting()).toEqual([refused]);
  expect(running()).toMatchObject([{ id: 20, offer: parties }, { id: 9 }]);
});

test('make-up lessons that were just paid are asked for anew', () => {
  // With sessions and no `plan` on the class, the payment begins no class; it only takes request 4
  // off the list to pay.
  const request: EscrowTransaction = { id: 4, class_: { id: 9 }, sessions: [{ id: 30 }] };
  const keyOf = (name: string) => [name, store.get(LoginUserIDState), '9'];
  const [toPay, toCome] = [classLists.wait_payment, classLists.in_scheduled].map(({ name }) =>
    keyOf(name),
  );
  queryClient.setQueryData(toPay, [request]);
  queryClient.setQueryData(toCome, []);
  paymentMoved({ ...request, state: 'completed' });
  expect(queryClient.getQueryData(toPay)).toEqual([]);
  // The payment does not say which lessons are now to come, so the list is marked stale instead of
  // being filled.
  expect(queryClient.getQueryState(toCome)?.isInvalidated).toBe(true);
});

test('a parent decides, thinks again, and drops it', () => {
  const decided = { offer: parties, classId: 9 };
  const decision = { firstLessonDate: '2027-02-01', lessonFee: 300_000 };
  decisionTold(decided, decision);
  decisionTold(decided, { ...decision, lessonFee: 350_000 });
  // Decisions have no id, which sets them apart from request 1. A single entry with 350,000 means
  // that the second decision replaced the first.
  expect(waiting()?.filter(({ id }) => !id)).toMatchObject([
    { class_: { id: 9, nextPlan: { lessonFee: 350_000 } } },
  ]);
  expect(classes.get(9)?.nextPlan?.lessonFee).toBe(350_000);

  decisionTold({ offer: parties }, decision);
  expect(offers.get(5)?.matching).toMatchObject(decision);
  // Withdraws only the decision for class 9. The one without a class belongs to the same offer,
  // yet has to stay until it is withdrawn itself.
  decisionWithdrawn(decided);
  expect(waiting()?.filter(({ id }) => !id)).toMatchObject([{ offer: { matching: decision } }]);
  expect(classes.get(9)?.nextPlan).toBeUndefined();
  decisionWithdrawn({ offer: parties });
  expect(waiting()?.filter(({ id }) => !id)).toEqual([]);
});

test('whoever wants to end safe payment leaves a mark of their side', () => {
  endingAsked(9, true);
  expect(classes.get(9)).toMatchObject({ escrowCanceledAtByTutor: expect.any(String) });
  expect(classes.get(9)?.escrowCanceledAt).toBeUndefined();
});
