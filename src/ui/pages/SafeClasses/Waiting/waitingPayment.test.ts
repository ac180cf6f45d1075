/*
 * Checks the rules of waitingPayment from three sides: what a card shows to the tutor and to the
 * parent, which kind a request is, and when the payment warning starts. The entries are built from
 * a few shared plans whose dates are counted from now, so that the first table does not age. The
 * warning itself is tested against a fixed clock, because its limit is exact to the hour.
 */
import type { EscrowPlan, EscrowTransaction } from '@/records/escrow';

import {
  isFromOneDayBeforeTargetDateAndAfter,
  requestKindOf,
  waitingPaymentOf,
} from './waitingPayment';

const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * An hour beyond the 24 that the warning allows, so it stays off however long the tests take to
 * reach it, within that hour.
 */
const later: EscrowPlan = { firstLessonDate: inHours(25), paymentTransaction: { id: 1 } };
/**
 * Inside the 24 hours: 23 is less than 24, so an entry with this plan is expected to carry the
 * notice 'unpaid'.
 */
const soon: EscrowPlan = { ...later, firstLessonDate: inHours(23) };
/**
 * Long begun, 900 hours being 37.5 days, so reading this date would give a warning. The entries
 * for the next month and for a make-up lesson hold it beside a later date and expect no notice,
 * which shows that the later date is the one used.
 */
const past: EscrowPlan = { ...later, firstLessonDate: inHours(-900) };
/**
 * Both the date and a fee other than 0 are needed, or the offer would not count as a decision.
 */
const decided = { id: 1, matching: { firstLessonDate: '2027-01-05', lessonFee: 300_000 } };

const first: EscrowTransaction = { state: 'requested', classes: [{ plan: later }] };
const nextMonth: EscrowTransaction = {
  state: 'requested',
  class_: { plan: past, nextPlan: later },
};
const month: EscrowTransaction = { state: 'requested', class_: { plan: soon } };
const makeUp: EscrowTransaction = {
  state: 'requested',
  class_: { plan: past },
  sessions: [{ id: 7, makeUpSessionLessonDate: inHours(40) }],
};

// Each row holds a name, the entry, what the tutor is expected to see and what the parent is
// expected to see.
test.each<[string, EscrowTransaction, object, object]>([
  ['a first request', first, { steps: ['changeFirst', 'sentRequest'] }, { steps: ['pay'] }],
  [
    'a month that begins tomorrow',
    month,
    { steps: ['change', 'sentRequest'], notice: 'unpaid' },
    { steps: ['pay'], notice: 'unpaid' },
  ],
  [
    'the next month, still far',
    nextMonth,
    { steps: ['change', 'sentRequest'] },
    { steps: ['pay'] },
  ],
  ['a make-up lesson', makeUp, { steps: ['makeUpLessons'] }, { steps: ['pay'] }],
  [
    'a month that was refused',
    { ...month, state: 'rejected' },
    { steps: [], canCorrect: true, notice: 'rejected', isRejected: true },
    { steps: ['pay'] },
  ],
  [
    'a make-up lesson that was refused',
    { state: 'rejected', class_: { plan: past }, session: { id: 7 } },
    { steps: [], canCorrect: true, notice: 'rejected' },
    { steps: ['pay'] },
  ],
  [
    'an account that waits for its money',
    { ...nextMonth, state: 'in_progress' },
    { steps: ['sentRequest'] },
    { steps: ['showPayment'], isStateShown: true },
  ],
  [
    'a make-up lesson whose money is on its way',
    { ...makeUp, state: 'check_payment' },
    { steps: ['makeUpLessons'] },
    { steps: ['showPayment'], isStateShown: true },
  ],
  [
    'what the parent has decided',
    { offer: decided },
    { steps: ['chat'], notice: 'decided', isStateShown: false },
    { steps: ['showDecision'], notice: 'decided' },
  ],
  [
    'a trial that the parent continues',
    { offer: decided, class_: { id: 2, plan: past, nextPlan: { lessonFee: 1 } } },
    { steps: ['chat', 'request'], notice: 'decided', isStateShown: false },
    { steps: ['showDecision'], notice: 'decided' },
  ],
  [
    'what the parent has decided beside the request for it',
    { offer: decided, class_: { id: 2, plan: past, nextPlan: later } },
    { steps: [] },
    { steps: [] },
  ],
  ['nothing that is known', { offer: { id: 1 } }, { steps: [] }, { steps: [] }],
])('%s', (_, entry, forTutor, forParent) => {
  // The row is spread last, so it needs to name only what differs from these defaults. A notice
  // that a row does not mention must therefore be absent.
  expect(waitingPaymentOf(entry, true)).toMatchObject({
    notice: undefined,
    canCorrect: false,
    isStateShown: true,
    ...forTutor,
  });
  // The default for the state is the reverse of the tutor's: a parent sees it only while the
  // payment is under way.
  expect(waitingPaymentOf(entry, false)).toMatchObject({
    notice: undefined,
    isStateShown: false,
    ...forParent,
  });
});

// Several rows fit more than one kind, which pins the order of the checks: classes win over a
// class, and sessions over a plan. The row with a scheduled next plan has a paymentTransaction but
// no id of its own, so the parent's decision still stands and it is 'changeToNormal'.
test.each([
  [{ classes: [{ id: 1 }], class_: { plan: {} } }, 'initial'],
  [{ class_: { plan: { paymentTransaction: {} } }, sessions: [{ id: 1 }] }, 'makeup'],
  [{ class_: {}, session: { id: 1 }, state: 'rejected' as const }, 'makeup'],
  [
    { class_: { plan: { paymentTransaction: {} }, nextPlan: { paymentTransaction: {} } } },
    'nextPlan',
  ],
  [{ class_: { nextPlan: {} } }, 'changeToNormal'],
  [
    {
      class_: {
        nextPlan: {
          paymentState: 'scheduled' as const,
          paymentTransaction: {},
          matching: { firstLessonDate: '2027-01-05' },
        },
      },
    },
    'changeToNormal',
  ],
  [{ classes: [], class_: { plan: { paymentTransaction: {} } } }, 'plan'],
  [{ offer: { id: 1 } }, undefined],
  [{ offer: { id: 1, matching: { firstLessonDate: '2027-01-05', lessonFee: 1 } } }, 'decision'],
  [{ offer: { id: 1, matching: { firstLessonDate: '2027-01-05', lessonFee: 0 } } }, undefined],
])('the request %j is of the kind %s', (transaction, kind) => {
  expect(requestKindOf(transaction)).toBe(kind);
});

test.each([
  ['2024-12-21T08:00:00', true],
  ['2024-12-21T10:00:00', false],
  ['2024-12-19T09:00:00', true],
  // Midnight UTC, which is 9 in the morning here: exactly 24 hours ahead.
  ['2024-12-21', true],
  ['2024-12-22', false],
  ['', false],
])('a payment warning for %s', (date, shown) => {
  // The clock stands at 9 in the morning, local time, so 8 the next day is 23 hours ahead and
  // warns, while 10 is 25 hours ahead and does not. A day already past gives a negative difference
  // and warns too.
  jest.useFakeTimers({ now: new Date('2024-12-20T09:00:00') });
  expect(isFromOneDayBeforeTargetDateAndAfter(date)).toBe(shown);
  jest.useRealTimers();
});
