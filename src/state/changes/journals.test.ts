/*
 * Follows a lesson's journal through being sent, confirmed, refused and deleted, and checks each
 * place that shows it. These are the cached lists of reports and of lessons before settlement, the
 * sessions in the plan of the class, and the report records. Before each test, class 7 has lesson
 * 20 with journal 30, and lesson 21 still without one.
 */
import type { EscrowClass, SessionReport } from '@/records/escrow';

import { EscrowSettlementAmountState } from '../atoms/escrow';
import { LoginUserIDState } from '../atoms/session';
import { classLists } from '../hooks/classLists';
import { queryClient } from '../queryClient';
import { classes, reports } from '../records';
import { store } from '../store';
import { journalConfirmed, journalDeleted, journalRefused, journalSent } from './journals';

/**
 * The cache key is made of the list's name, the member and the class. It has to match the member
 * signed in below, or the changes would miss these rows.
 */
const keyOf = ({ name }: { name: string }) => [name, '101', '7'];
const rowsOf = (list: { name: string }) => queryClient.getQueryData<SessionReport[]>(keyOf(list));
/**
 * Pairs each lesson with the state of its journal. 'none' stands both for a lesson without a
 * journal and for a journal without a state, such as number 30.
 */
const lessons = () =>
  classes.get(7)?.plan?.sessions?.map(({ id, report }) => [id, report?.state ?? 'none']);

const regular = { classId: 7, isTrial: false, isMakeUp: false };
/**
 * Journal 31 belongs to lesson 21. Its plan sits under `class_` only, which lets the first test
 * see it arrive directly on the session.
 */
const sent: SessionReport = {
  id: 31,
  classId: 7,
  sessionId: 21,
  lessonDate: '2027-01-01',
  session: { seq: 2, class_: { plan: { seq: 3 } } },
};

beforeEach(() => {
  store.set(LoginUserIDState, '101');
  queryClient.clear();
  queryClient.setQueryData(keyOf(classLists.reports), [{ id: 30 }]);
  queryClient.setQueryData(keyOf(classLists.before_settlement), [{ id: 21 }, { id: 22 }]);
  const plan = { sessions: [{ id: 20, report: { id: 30 } }, { id: 21 }] };
  classes.put({ id: 7, plan } as EscrowClass);
});

test('a journal that was sent stands first, counts for its lesson and asks for the amount anew', () => {
  // Any amount will do here: the test only needs one that is held, to see it cleared once the
  // journal is sent.
  store.set(EscrowSettlementAmountState, { waitingSettlementAmount: 1 });
  journalSent(sent, regular);
  expect(rowsOf(classLists.reports)?.map(({ id }) => id)).toEqual([31, 30]);
  expect(rowsOf(classLists.reports)?.[0].session?.plan).toEqual({ seq: 3 });
  expect(lessons()).toEqual([
    [20, 'none'],
    [21, 'created'],
  ]);
  // The plan started without transactions, so this settlement for lesson 21 was added by sending
  // the journal.
  expect(classes.get(7)?.plan?.transactions).toMatchObject([
    { type: 'settlement', session: { id: 21 } },
  ]);
  expect(store.get(EscrowSettlementAmountState)).toBeUndefined();
});

test.each`
  what         | written                           | session
  ${'trial'}   | ${{ ...regular, isTrial: true }}  | ${{ plan: { lessonType: 'demo_class', seq: 0 } }}
  ${'make-up'} | ${{ ...regular, isMakeUp: true }} | ${{ type: 'make_up_session' }}
`('the journal of a $what says what it is about', ({ written, session }) => {
  journalSent(sent, written);
  expect(rowsOf(classLists.reports)?.[0].session).toMatchObject(session);
  // Lesson 21 has its journal now and leaves the list, while lesson 22 stays.
  expect(rowsOf(classLists.before_settlement)).toEqual([{ id: 22 }]);
});

test('what a parent answers shows wherever the journal does, and a deleted one leaves its lesson', () => {
  journalSent(sent, regular);
  journalConfirmed(sent);
  // The last entry is lesson 21, the one that the journal is about.
  expect(lessons()?.at(-1)).toEqual([21, 'confirmed']);
  journalRefused(sent);
  // A refused journal keeps its record with the state 'canceled', but its row leaves the list of
  // reports.
  expect(reports.get(31)?.state).toBe('canceled');
  expect(rowsOf(classLists.reports)?.map(({ id }) => id)).toEqual([30]);
  // Class and lesson are passed beside the journal, and the lesson itself stays in the plan with
  // its journal gone.
  journalDeleted(sent, 7, 21);
  expect(lessons()?.at(-1)).toEqual([21, 'none']);
});
