/*
 * Builds small classes out of lessons and plans and checks what the running-class rules derive
 * from them: notice and step for each side, the payment and ending flags, the journal's target and
 * the session counts. The builders differ just in the facts that the rules read, so each case
 * shows which fact turns the result.
 */
import type { EscrowClass, EscrowPlan, EscrowSession } from '@/records/escrow';

import { journalTargetOf, needsTutor, runningClassOf, sessionCounts } from './runningClass';

/**
 * Without a state there is no report, which counts as a journal still to be written.
 */
const lesson = (state?: 'created' | 'confirmed' | 'canceled'): EscrowSession => ({
  type: 'normal_session',
  report: state && { state },
});
/**
 * Paid and without a report by default, so it adds one journal that is due; the facts override
 * this.
 */
const makeUp = (facts: EscrowSession = {}): EscrowSession => ({
  id: 9,
  type: 'make_up_session',
  makeUpSessionPaymentState: 'completed',
  ...facts,
});
/**
 * The total stays 2 however many lessons are passed, so month() with one unwritten lesson still
 * has two journals due.
 */
const month = (...sessions: EscrowSession[]): EscrowClass => ({
  lessonType: 'normal',
  plan: { totalSessionCount: 2, sessions },
});
const trial = (...sessions: EscrowSession[]): EscrowClass => ({
  lessonType: 'demo_class',
  plan: { totalSessionCount: 1, sessions },
});
/**
 * Two reports against a total of 2 leave nothing due. One lesson is confirmed and one just
 * created, as any report counts as written.
 */
const done = month(lesson('confirmed'), lesson('created'));
const held = trial(lesson('created'));
/**
 * Even without a payment state the nextPlan object exists, and that alone stops the notice and the
 * parent's step.
 */
const next = (paymentState?: EscrowPlan['paymentState']) => ({ nextPlan: { paymentState } });

const journal = { step: 'journal' };
// Each row gives the class, then what the tutor sees, then what the parent sees. In the make-up
// case the count is 2 + 1 paid - 2 written = 1, and both regular lessons have come, so the step is
// makeUpJournal; unpaid, the same lesson leaves 0 due and the notice appears instead.
test.each<[string, EscrowClass, object, object]>([
  ['in its first week', month(lesson('created')), journal, {}],
  ['without a lesson yet', { plan: { totalSessionCount: 4 } }, journal, {}],
  ['whose month is done', done, { notice: 'requestNextMonth' }, {}],
  ['with a lesson that was canceled', month(lesson('confirmed'), lesson('canceled')), {}, {}],
  [
    'with a make-up lesson to write about',
    month(lesson('confirmed'), lesson('confirmed'), makeUp()),
    { step: 'makeUpJournal' },
    {},
  ],
  [
    'with a make-up lesson that nobody has paid',
    month(
      lesson('confirmed'),
      lesson('confirmed'),
      makeUp({ makeUpSessionPaymentState: 'requested' }),
    ),
    { notice: 'requestNextMonth' },
    {},
  ],
  ['for a while only', { ...done, lessonType: 'short_term' }, {}, {}],
  ['that goes on already', { ...done, ...next('requested') }, {}, {}],
  ['before the trial', trial(), journal, {}],
  ['after the trial', held, { notice: 'requestAfterTrial' }, { step: 'continueTrial' }],
  ['after a trial that was canceled', trial(lesson('canceled')), {}, {}],
  ['after a trial that the parent continues', { ...held, ...next() }, {}, {}],
  ['that the tutor ends', { ...month(), escrowCanceledAtByTutor: 'now' }, {}, {}],
  [
    'of a trial that the parent ends',
    { ...held, escrowCanceledAt: 'now' },
    { notice: 'requestAfterTrial' },
    {},
  ],
])('a class %s', (_, class_, forTutor, forParent) => {
  // Rows name just what they expect; these defaults make an unexpected notice or step fail the
  // test.
  const nothing = { notice: undefined, step: undefined };
  expect(runningClassOf(class_, true)).toMatchObject({ ...nothing, ...forTutor });
  expect(runningClassOf(class_, false)).toMatchObject({ ...nothing, ...forParent });
});

// A refused, scheduled, completed or missing payment is no open request. The parent gets false
// whatever the state is.
test.each<[EscrowPlan['paymentState'], boolean]>([
  ['requested', true],
  ['in_progress', true],
  ['check_payment', true],
  ['scheduled', false],
  ['rejected', false],
  ['failed', false],
  ['completed', false],
  [undefined, false],
])('a next month that is %s counts as asked for: %s', (state, isRequested) => {
  expect(runningClassOf({ ...done, ...next(state) }, true).isPaymentRequested).toBe(isRequested);
  expect(runningClassOf({ ...done, ...next(state) }, false).isPaymentRequested).toBe(false);
});

test('a class is marked as ending for the one who asked for it', () => {
  const class_ = { ...done, escrowCanceledAtByTutor: 'now' };
  expect(runningClassOf(class_, true).isEnding).toBe(true);
  expect(runningClassOf(class_, false).isEnding).toBe(false);
  // Once the class has finished, the earlier request to end it no longer marks it as ending.
  expect(runningClassOf({ ...class_, finishedAt: 'later' }, true).isEnding).toBe(false);
});

// A monthly class leads into the detail when its regular lessons are complete and a paid make-up
// lesson lacks a journal. A trial gives the id of its make-up lesson instead, here the 9 from the
// builder.
test('the journal button leads to the make-up lessons, or to the next regular one', () => {
  expect(journalTargetOf(month(lesson('created')))).toEqual({ isInDetail: false });
  expect(journalTargetOf(month(lesson('created'), lesson('created'), makeUp()))).toEqual({
    isInDetail: true,
  });
  expect(journalTargetOf(trial(makeUp()))).toEqual({ sessionId: 9 });
});

test('a class needs its tutor after a trial, and once the month is settled', () => {
  // These classes have no lessonType, so needsTutor compares the number of settlements with the
  // total of 2.
  const settled = (count: number, session?: EscrowSession) => ({
    plan: {
      totalSessionCount: 2,
      transactions: Array(count).fill({ type: 'settlement' as const, session }),
    },
  });
  expect(needsTutor(trial())).toBe(true);
  expect(needsTutor({ ...trial(), ...next() })).toBe(false);
  expect(needsTutor({ ...settled(2), escrowCanceledAtByTutor: '2027-01-01' })).toBe(false);
  expect(needsTutor(settled(1))).toBe(false);
  expect(needsTutor(settled(2))).toBe(true);
  // Settlements of make-up lessons don't count towards the month, so two of them leave it
  // unsettled.
  expect(needsTutor(settled(2, makeUp()))).toBe(false);
  expect(needsTutor({ ...settled(2), ...next('scheduled') })).toBe(false);
  // Without a plan the total is undefined, which no count equals.
  expect(needsTutor({})).toBe(false);
});

test('journals are due for paid make-up lessons too', () => {
  const makeUp = { type: 'make_up_session' as const };
  const sessions = [
    { type: 'normal_session' as const, report: { id: 1 } },
    { type: 'normal_session' as const },
    { ...makeUp, makeUpSessionPaymentState: 'completed' as const },
    { ...makeUp, makeUpSessionPaymentState: 'requested' as const },
  ];
  // The total of 4 plus one paid make-up lesson minus one report gives 4; the make-up lesson that
  // is merely requested adds nothing.
  expect(sessionCounts({ totalSessionCount: 4, sessions })).toEqual({
    regular: 2,
    total: 4,
    due: 4,
  });
  expect(sessionCounts(undefined)).toEqual({ regular: 0, total: 0, due: 0 });
});
