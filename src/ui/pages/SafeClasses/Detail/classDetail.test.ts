/*
 * Pins down the rules that decide what the detail of a class shows: banners, steps, tabs, sums and
 * dates. Cases spread changes over two base classes, a month of two lessons in period 1 and a
 * trial of one lesson in period 0, while journal and written supply the journals. Rules that
 * differ by side take the tutor or the parent as their last argument.
 */
import type { EscrowClass, EscrowPlan, SessionReport } from '@/records/escrow';
import { journalsOf } from '@/rules/journal';

import { waitingPaymentOf } from '../Waiting/waitingPayment';
import {
  bannerOf,
  type ClassBanner,
  classPeriod,
  classTabsOf,
  endingOf,
  isPeriodWritten,
  isRequestShown,
  isTrialOver,
  isTrialResultAsked,
  isTutorEnding,
  nextPeriodLabel,
  periodLabel,
  periodStepsOf,
  receivedOf,
  scheduledRequestDate,
  settlementOf,
  tutorsTurnOf,
} from './classDetail';

const [tutor, parent] = [{ isTutor: true }, { isTutor: false }];
const month: EscrowClass = {
  state: 'in_progress',
  lessonType: 'normal',
  plan: { seq: 1, lessonType: 'normal', totalSessionCount: 2, lessonFee: 400_000 },
};
const trial: EscrowClass = {
  state: 'in_progress',
  lessonType: 'demo_class',
  plan: { seq: 0, lessonType: 'demo_class', totalSessionCount: 1 },
};
/**
 * The plan comes from the class, which places the journal in that period. The facts are spread
 * over the session and can change its type, as the make-up case does.
 */
const journal = (
  { plan }: EscrowClass,
  state: SessionReport['state'] = 'confirmed',
  facts: object = {},
): SessionReport => ({ state, session: { type: 'normal_session', plan, ...facts } });
/**
 * One confirmed journal for each lesson of the plan, just enough to fill the period: two for the
 * month, one for the trial.
 */
const written = (class_: EscrowClass) =>
  Array.from({ length: class_.plan!.totalSessionCount! }, () => journal(class_));
/**
 * Even without a state the nextPlan is there, which differs from a class that has none: it stands
 * for a parent who goes on while the tutor has yet to ask for the fee.
 */
const next = (paymentState?: EscrowPlan['paymentState']) => ({ nextPlan: { paymentState } });

test('journals complete a period, except those of other periods and make-up lessons', () => {
  const done = written(month);
  expect(isPeriodWritten(month, done)).toBe(true);
  expect(isPeriodWritten(month, done.slice(1))).toBe(false);
  // A canceled journal fills the second place of a month. A trial with nothing but a canceled one
  // stays unwritten, as the last two checks show.
  expect(isPeriodWritten(month, [done[0], journal(month, 'canceled')])).toBe(true);
  // The second journal belongs to period 0, so period 1 stays at 1 of 2.
  expect(isPeriodWritten(month, [done[0], journal(trial)])).toBe(false);
  const makeUp = journal(month, 'confirmed', { type: 'make_up_session' });
  expect(isPeriodWritten(month, [done[0], makeUp])).toBe(false);
  expect(isPeriodWritten(trial, [journal(trial, 'canceled')])).toBe(false);
  expect(isPeriodWritten(trial, [journal(trial, 'canceled'), journal(trial)])).toBe(true);
});

test('until the journals have come, the class tells of its own', () => {
  const sessions = [
    { type: 'normal_session' as const, report: { state: 'confirmed' as const } },
    { type: 'normal_session' as const, report: { state: 'created' as const } },
    { type: 'normal_session' as const },
  ];
  const class_ = { ...month, plan: { ...month.plan, sessions } };
  // Without a list, journalsOf falls back on the reports in the plan's sessions: two of the three
  // have one, which meets the total of 2. An empty list is an answer of its own and stays empty.
  expect(isPeriodWritten(class_, journalsOf(class_))).toBe(true);
  expect(journalsOf(class_, [])).toEqual([]);
});

/**
 * Goes into the plan and not the class, as the banner for a make-up payment is found among the
 * plan's sessions.
 */
const makeUpOnItsWay = { sessions: [{ makeUpSessionPaymentState: 'check_payment' as const }] };
// Each pair names the tutor's banner, then the parent's; an empty pair means none for either. A
// month that is done asks for the next one unless the tutor ends it, it is short-term, or a next
// plan exists. A finished class drops even 'nextPaid'.
test.each<[string, EscrowClass, boolean, [ClassBanner?, ClassBanner?]]>([
  ['in its first weeks', month, false, []],
  ['whose month is done', month, true, ['requestNext']],
  ['under discussion', { ...month, state: 'in_discussion' }, true, ['requestNext']],
  ['that the tutor ends', { ...month, escrowCanceledAtByTutor: 'now' }, true, []],
  ['for a while only', { ...month, lessonType: 'short_term' }, true, []],
  ['after the trial', trial, true, []],
  ['with the next month asked for', { ...month, ...next('requested') }, true, ['nextRequested']],
  ['with the next month saved', { ...month, ...next('scheduled') }, true, ['nextScheduled']],
  ['with the next month refused', { ...month, ...next('rejected') }, true, []],
  [
    'with the next month on its way',
    { ...month, ...next('in_progress') },
    true,
    ['nextRequested', 'checkingNext'],
  ],
  ['with the next month paid', { ...month, ...next('completed') }, false, ['nextPaid']],
  ['that a parent continues', { ...trial, ...next() }, true, [undefined, 'waitingForRequest']],
  [
    'whose tutor has asked for later',
    { ...trial, ...next('scheduled') },
    true,
    ['nextScheduled', 'waitingForRequest'],
  ],
  [
    'with a make-up lesson on its way',
    { ...month, plan: { ...month.plan, ...makeUpOnItsWay } },
    false,
    [undefined, 'checkingMakeUp'],
  ],
  ['that has ended', { ...month, ...next('completed'), state: 'finished' }, true, []],
])('over a class %s', (_, class_, isWritten, [forTutor, forParent]) => {
  // A missing entry of the pair is undefined, so the checks also prove that a side has no banner.
  const journals = isWritten ? written(class_) : [];
  expect(bannerOf(class_, journals, tutor)).toBe(forTutor);
  expect(bannerOf(class_, journals, parent)).toBe(forParent);
});

// The label is one above the current seq: 0 gives month 1, and 1 gives month 2.
test('the next period is the first month after a trial', () => {
  expect(nextPeriodLabel(trial)).toBe('1개월 차');
  expect(nextPeriodLabel(month)).toBe('2개월 차');
});

test('a parent sees a request once it was sent, and nobody with someone who has left', () => {
  const shown = (class_: EscrowClass) => [
    isRequestShown(class_, tutor),
    isRequestShown(class_, parent),
  ];
  expect(shown({ ...month, ...next('requested') })).toEqual([true, true]);
  // A scheduled request hasn't been sent yet, so the tutor alone sees it.
  expect(shown({ ...month, ...next('scheduled') })).toEqual([true, false]);
  expect(shown({ ...month, ...next('completed') })).toEqual([false, false]);
  expect(shown({ ...month, ...next('failed') })).toEqual([false, false]);
  // The user of the offer's request is the tutor's counterpart. With them gone the tutor loses
  // both request and banner, while the parent still sees the request.
  const offer = { id: 1, request: { id: 2, user: { id: 3, deletedAt: 'now' } } };
  expect(shown({ ...month, ...next('requested'), offer })).toEqual([false, true]);
  expect(bannerOf({ ...month, ...next('requested'), offer }, [], tutor)).toBeUndefined();
});

test.each<[string, EscrowClass, object | undefined]>([
  [
    'that the parent has refused',
    { ...month, nextPlan: { paymentState: 'failed', paymentTransaction: { id: 1 } } },
    { canCorrect: true, notice: 'rejected' },
  ],
  ['that the parent has decided', { ...trial, ...next() }, { steps: ['chat', 'request'] }],
  ['that the parent has still to pay', { ...month, ...next('requested') }, undefined],
  ['that nobody has thought of', month, undefined],
])('a next period %s', (_, class_, turn) => {
  // The entry goes on to waitingPaymentOf, so this also proves that the two fit together. A case
  // without a turn expects no entry at all.
  const entry = tutorsTurnOf(class_);
  if (turn) expect(waitingPaymentOf(entry!, true)).toMatchObject(turn);
  else expect(entry).toBeUndefined();
});

test('both sides tell what became of a trial that has taken place', () => {
  const held = [journal(trial)];
  expect(isTrialResultAsked(trial, held, tutor)).toBe(true);
  expect(isTrialResultAsked(trial, held, parent)).toBe(true);
  expect(isTrialResultAsked(trial, [], parent)).toBe(false);
  // A lone canceled journal means that no trial was held, so there is no result to ask for.
  expect(isTrialResultAsked(trial, [journal(trial, 'canceled')], parent)).toBe(false);
  // A next plan, even without a payment state, already answers the question.
  expect(isTrialResultAsked({ ...trial, ...next() }, held, tutor)).toBe(false);
  expect(isTrialResultAsked(month, written(month), tutor)).toBe(false);
  // escrowCanceledAt is the parent's mark and ends the trial for the parent alone; the state
  // 'finished' ends it for the tutor too.
  expect(isTrialOver({ ...trial, escrowCanceledAt: 'now' }, parent)).toBe(true);
  expect(isTrialOver({ ...trial, escrowCanceledAt: 'now' }, tutor)).toBe(false);
  expect(isTrialOver({ ...trial, state: 'finished' }, tutor)).toBe(true);
});

test('each side counts the fee of the first month in its own way', () => {
  const settled = (state: 'completed' | 'in_progress', amount: number) => ({
    type: 'settlement' as const,
    state,
    amount,
  });
  // Three settlements of 40,000, one of them under way. The payment of 400,000 isn't a settlement
  // and must stay out of the count.
  const transactions = [
    settled('completed', 40_000),
    settled('completed', 40_000),
    settled('in_progress', 40_000),
    { type: 'payment' as const, state: 'completed' as const, amount: 400_000 },
  ];
  const plan = {
    ...month.plan,
    totalSessionCount: 8,
    matching: { usageFee: 100_000 },
    transactions,
  };
  const class_ = { ...month, plan, matching: { paidDemoUsageFee: 7_500 } };
  // The tutor counts the two completed ones, 80,000. The usage fee less what the trial already
  // paid, 100,000 - 7,500 = 92,500, comes off too: 400,000 - 80,000 - 92,500 = 227,500.
  expect(settlementOf(class_, tutor)).toMatchObject({ count: 2, amount: 80_000, rest: 227_500 });
  // The parent also counts the one under way, 3 × 40,000, and no usage fee: 400,000 - 120,000 =
  // 280,000.
  expect(settlementOf(class_, parent)).toMatchObject({ count: 3, amount: 120_000, rest: 280_000 });
  // A make-up lesson is paid by itself.
  const makeUp = { ...settled('completed', 80_000), session: { type: 'make_up_session' as const } };
  const withMakeUp = { ...class_, plan: { ...plan, transactions: [...transactions, makeUp] } };
  expect(settlementOf(withMakeUp, parent)).toEqual(settlementOf(class_, parent));
  // In period 2 no usage fee comes off the tutor's rest: 400,000 - 80,000 = 320,000.
  const second = { ...class_, plan: { ...plan, seq: 2 } };
  expect(settlementOf(second, tutor)).toMatchObject({ rest: 320_000 });
  expect(settlementOf({}, tutor)).toMatchObject({ count: 0, rest: 0, isOpen: false });
  // Adds completed settlements only, 2 × 40,000; the completed payment stays out.
  expect(receivedOf({ transactions })).toBe(80_000);
});

test('the next month can be asked for early, until the current one is done', () => {
  const canRequest = (class_: EscrowClass, journals: SessionReport[] = []) =>
    periodStepsOf(class_, journals).canRequestEarly;
  expect(canRequest(month)).toBe(true);
  // With both journals written the early step closes, and the banner 'requestNext' takes over.
  expect(canRequest(month, written(month))).toBe(false);
  expect(canRequest({ ...month, ...next('requested') })).toBe(false);
  expect(canRequest({ ...month, lessonType: 'short_term' })).toBe(false);
  expect(canRequest(trial)).toBe(false);
  expect(canRequest({ ...month, escrowCanceledAtByTutor: 'now' })).toBe(false);
  expect(periodStepsOf(month, []).canWriteJournal).toBe(true);
  // One of two places is still free, yet a canceled journal closes this step.
  expect(periodStepsOf(month, [journal(month, 'canceled')]).canWriteJournal).toBe(false);
});

test('make-up lessons belong to classes that go on', () => {
  // One list hasn't come and the other is empty, so the tab can't depend on rows.
  const lists = { makeUps: [undefined, []], journals: [] };
  const hasMakeUps = (class_: EscrowClass) => classTabsOf(class_, lists, tutor).hasMakeUps;
  expect(hasMakeUps(month)).toBe(true);
  expect(hasMakeUps(trial)).toBe(false);
  expect(hasMakeUps({ ...month, state: 'finished' })).toBe(false);
  const offer = { id: 1, request: { id: 2, user: { id: 3, isBlock: true } } };
  // Blocking the tutor's counterpart hides the tab although the class is in progress.
  expect(hasMakeUps({ ...month, offer })).toBe(false);
});

test.each<[SessionReport, boolean]>([
  [{ state: 'created' }, true],
  [{ state: 'created', autoSettledAt: 'now' }, false],
  [{ state: 'confirmed' }, false],
  [{ state: 'canceled' }, false],
])('a journal %j marks the tab: %s', (one, isMarked) => {
  // One row in a make-up list is enough for its mark, whatever the journal says. A 'created'
  // journal loses its own mark once autoSettledAt is set.
  const lists = { makeUps: [[{}]], journals: [one] };
  expect(classTabsOf(month, lists, tutor)).toMatchObject({
    isMakeUpMarked: true,
    isJournalMarked: isMarked,
  });
});

test('a tutor ends a trial at once, and other lessons once the staff has asked', () => {
  const class_ = { ...month, escrowCanceledAtByTutor: 'now' };
  expect(isTutorEnding(class_)).toBe(true);
  expect(isTutorEnding({ ...class_, lessonType: 'demo_class' })).toBe(false);
  expect(isTutorEnding({ ...class_, state: 'finished' })).toBe(false);
});

test('a parent may end safe payment once', () => {
  expect(endingOf(month)).toBe('open');
  expect(endingOf({ ...month, escrowCanceledAt: 'now' })).toBe('asked');
  // With finishedAt set, an earlier request no longer counts and the ending is open again; the
  // state 'finished' leaves nothing to end.
  expect(endingOf({ ...month, escrowCanceledAt: 'now', finishedAt: 'later' })).toBe('open');
  expect(endingOf({ ...month, state: 'finished' })).toBe('none');
});

test.each([
  ['2027-01-01T10:00:00', '2027-03-01', '2027.02.22'],
  ['2027-02-25T10:00:00', '2027-03-01', '2027.02.25'],
  [undefined, '2099-03-01', '2099.02.22'],
  [undefined, undefined, ''],
])('a request saved at %s for %s is sent on %s', (createdAt, firstLessonDate, date) => {
  // Sending falls seven days before the first lesson, so 2027-03-01 gives 2027.02.22, but not
  // before the day of saving, which gives the 25th in the second row. Without a first lesson the
  // date is empty.
  expect(scheduledRequestDate({ createdAt, firstLessonDate })).toBe(date);
});

test('a class is dated by how it stands', () => {
  const dates = { firstLessonDate: '2027-01-05', lastLessonDate: '2027-02-01' };
  expect(classPeriod({ ...dates, state: 'in_progress' })).toBe('2027.01.05 ~');
  expect(classPeriod({ ...dates, state: 'finished' })).toBe('2027.01.05 ~ 2027.02.01');
  // The lesson type decides here: a trial shows a single day even when a last date is given.
  expect(classPeriod({ ...dates, lessonType: 'demo_class' })).toBe('2027.01.05');
  expect(periodLabel({ seq: 2 })).toBe('2개월 차');
  expect(periodLabel({ seq: 0, lessonType: 'demo_class' })).toBe('시범과외');
});
