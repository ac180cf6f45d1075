/*
 * Checks where the buttons of a safe payment room lead. Each case builds an offer, reads it
 * through `tutorSideOf` or `parentSideOf` and compares the step that comes back, which is plain
 * data, so nothing has to be rendered. As a rule a single request or class is opened itself, while
 * several lead to a sub-tab of the lessons.
 */
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';

import { parentSideOf, tutorSideOf } from './safePaymentRoom';
import {
  parentClassesStep,
  parentContinuedStep,
  parentPayStep,
  tutorClassesStep,
  tutorRequestStep,
  tutorWaitingStep,
} from './safePaymentRoomSteps';

type State = EscrowTransaction['state'];
/**
 * A transaction gets its place in the list as id, so a single 'requested' is expected back as `{
 * id: 0, state: 'requested' }`. An object may be given instead of a state, and an id of its own
 * would win.
 */
const offer = (classes: EscrowClass[], ...states: (State | EscrowTransaction)[]): LessonOffer => ({
  id: 1,
  paymentMethod: 'escrow',
  classes,
  transactions: states.map((one, id) => ({
    id,
    ...(typeof one === 'object' ? one : { state: one }),
  })),
});
const running: EscrowClass = { id: 10, state: 'in_progress', lessonType: 'normal' };
const finished: EscrowClass = { id: 11, state: 'finished', lessonType: 'normal' };
const trial: EscrowClass = { id: 12, state: 'finished', lessonType: 'demo_class' };
/**
 * Without a `paymentTransaction` this plan counts as the parent's wish to go on; `asked` has one
 * and counts as requested by the tutor.
 */
const continued: EscrowClass = { ...trial, id: 13, nextPlan: { lessonFee: 1 } };
const asked: EscrowClass = { ...trial, id: 16, nextPlan: { paymentTransaction: { id: 9 } } };
const makeUp: EscrowTransaction = { state: 'requested', sessions: [{}] };
const decided = { matching: { firstLessonDate: '2027-01-05', lessonFee: 1 } };

/**
 * The parent's cases often pass false for `isWithThisMember`; the tutor's all keep the default.
 */
const lessons = (subTab: string, isWithThisMember = true) => ({
  to: 'lessons',
  subTab,
  isWithThisMember,
});

// `running` has no `nextPlan`, so beside it `continued` is the single class to ask for; with two
// such classes the tutor goes to the list.
test.each([
  ['nothing was agreed', offer([]), { to: 'request' }],
  ['the parent has decided', { ...offer([]), ...decided }, { to: 'request' }],
  ['two requests wait', offer([], 'requested', 'in_progress'), lessons('wait_payment')],
  ['the request was refused', offer([], 'rejected'), lessons('wait_payment')],
  ['the trial goes on', offer([running, continued]), { to: 'request', class_: continued }],
  ['two trials go on', offer([continued, { ...continued, id: 14 }]), lessons('wait_payment')],
])('the tutor asks for money when %s', (_, given, step) => {
  expect(tutorRequestStep(tutorSideOf(given))).toEqual(step);
});

// A make-up lesson leads to the list even when it waits alone, and a request for the month after a
// trial opens its class rather than the request. A scheduled request is not waiting yet, hence
// undefined.
test.each([
  [
    'one request waits',
    offer([], 'requested'),
    { to: 'sentRequest', transaction: { id: 0, state: 'requested' } },
  ],
  ['a make-up lesson waits', offer([running], makeUp), lessons('wait_payment')],
  ['two wait', offer([], 'requested', makeUp), lessons('wait_payment')],
  ['requests are only planned', offer([], 'scheduled'), undefined],
  ['the month after a trial waits', offer([asked], 'requested'), { to: 'class', class_: asked }],
])('the tutor sees what waits when %s', (_, given, step) => {
  expect(tutorWaitingStep(tutorSideOf(given))).toEqual(step);
});

// Running classes come before finished ones: one of each opens the running class.
test.each([
  ['one class runs', offer([finished, running]), { to: 'class', class_: running }],
  ['two run', offer([running, { ...running, id: 15 }]), lessons('in_progress')],
  ['one has ended', offer([finished]), { to: 'class', class_: finished }],
  ['two have ended', offer([finished, trial]), lessons('finished')],
])('the tutor opens the lessons when %s', (_, given, step) => {
  expect(tutorClassesStep(tutorSideOf(given))).toEqual(step);
});

// Unlike the tutor, the parent gets a step for a scheduled request, which `parentSideOf` counts as
// open; a rejected one is not.
test.each([
  [
    'one request waits',
    offer([], 'in_progress'),
    { to: 'pay', transaction: { id: 0, state: 'in_progress' } },
  ],
  ['two wait', offer([running], 'requested', 'requested'), lessons('wait_payment', false)],
  ['requests are only planned', offer([], 'scheduled'), lessons('wait_payment', false)],
  ['nothing is open', offer([running], 'rejected'), undefined],
])('the parent pays when %s', (_, given, step) => {
  expect(parentPayStep(parentSideOf(given))).toEqual(step);
});

// One running and one finished class lead the parent to the list, where the tutor would land in
// the running class.
test.each([
  ['one class runs', [running], { to: 'class', class_: running }],
  ['one runs and one has ended', [running, finished], lessons('in_progress')],
  ['the only one has ended', [finished], { to: 'class', class_: finished }],
  ['all have ended', [finished, trial], lessons('finished', false)],
])('the parent opens the lessons when %s', (_, classes, step) => {
  const given = offer(classes);
  expect(parentClassesStep(parentSideOf(given), given.classes)).toEqual(step);
});

test('the parent reads the decision that follows a trial, or chooses among several', () => {
  const step = (...classes: EscrowClass[]) => parentContinuedStep(parentSideOf(offer(classes)));
  // `running` drops out for want of a `nextPlan`, which leaves one decision to read.
  expect(step(running, continued)).toEqual({ to: 'decision', class_: continued });
  expect(step(continued, { ...continued, id: 14 })).toEqual(lessons('wait_payment', false));
});
