/*
 * Checks how `safePaymentRoom` reads one offer for the tutor and for the parent. The large table
 * follows an offer from the first talk to the lessons after a trial and compares bar and guide on
 * both sides. The smaller tests cover when the tutor is asked for consent, a partner who has left,
 * make-up lessons and what counts as a refusal.
 */
import type { EscrowClass, EscrowTransaction } from '@/records/escrow';
import type { LessonOffer } from '@/records/offer';
import type { LoginUser } from '@/records/user';

import {
  isSafePaymentRefused,
  parentBarOf,
  parentGuideOf,
  parentSideOf,
  tutorBarOf,
  tutorGuideOf,
  tutorSideOf,
} from './safePaymentRoom';

/**
 * Agreed unless a test says otherwise. `more` is spread last, so even an explicit `isEscrowAgreed:
 * undefined` replaces the default and makes the question open again.
 */
const offerWith = (more: Partial<LessonOffer>): LessonOffer => ({
  id: 1,
  paymentMethod: 'escrow',
  isEscrowAgreed: true,
  ...more,
});
/**
 * The state doubles as the id, so two payments in the same state would share one.
 */
const payment = (state: EscrowTransaction['state'], more: EscrowTransaction = {}) => ({
  id: state,
  state,
  ...more,
});
const running: EscrowClass = { id: 1, state: 'in_progress', lessonType: 'normal' };
/**
 * A parent's decision needs both the date and a fee other than zero; with one of them missing,
 * neither side counts it as decided.
 */
const decided = { firstLessonDate: '2027-01-05', lessonFee: 1 };
const trial: EscrowClass = { id: 2, state: 'in_progress', lessonType: 'demo_class' };
/**
 * A `nextPlan` with a `paymentTransaction` means that the tutor has asked; without one the tutor's
 * side takes it as continued by the parent.
 */
const asked = { paymentTransaction: { id: 9 } };

// The four strings are the tutor's bar and guide, then the parent's. A month that is only
// scheduled shows why bar and guide can part: it is open but not yet waiting, so `allPaymentDone`
// and `classExistAndNeedPayment` are both true. `parentBarOf` tests the first one earlier and
// gives 'classes', while `parentGuideOf` tests the second one earlier and gives 'wait_payment'.
test.each<[string, Partial<LessonOffer>, string, string, string, string]>([
  ['nothing has happened', {}, 'request', 'need_payment', 'decide', 'need_payment'],
  [
    'the tutor refused safe payment',
    { isEscrowAgreed: false },
    'agree',
    'need_payment',
    'decide',
    'need_payment',
  ],
  [
    'the parent decided first',
    { matching: decided, transactions: [] },
    'requestUrgently',
    'need_payment',
    'decided',
    'wait_request',
  ],
  [
    'the first request waits',
    { matching: decided, transactions: [payment('requested')] },
    'waiting',
    'wait_payment',
    'pay',
    'wait_payment',
  ],
  [
    'the only request was refused',
    { transactions: [payment('rejected')] },
    'requestUrgently',
    'wait_request',
    'decide',
    'need_payment',
  ],
  [
    'there will be no lessons',
    { matchingState: 'matching_not', matching: decided, transactions: [payment('rejected')] },
    'request',
    'need_payment',
    'decide',
    'need_payment',
  ],
  [
    'one of two requests was refused',
    { transactions: [payment('rejected'), payment('check_payment')] },
    'waiting',
    'wait_payment',
    'pay',
    'wait_payment',
  ],
  [
    'lessons run and all is paid',
    { classes: [running], transactions: [] },
    'classes',
    'completed',
    'classes',
    'completed',
  ],
  [
    'lessons run and the next month waits',
    { classes: [running], transactions: [payment('in_progress')] },
    'waitingAndClasses',
    'wait_payment',
    'payAndClasses',
    'wait_payment',
  ],
  [
    'the next month is only scheduled',
    { classes: [running], transactions: [payment('scheduled')] },
    'classes',
    'completed',
    'classes',
    'wait_payment',
  ],
  [
    'a refused month is to be asked for again',
    { classes: [running], transactions: [payment('rejected')] },
    'requestAndClasses',
    'wait_request',
    'classes',
    'completed',
  ],
  [
    'the parent goes on after the trial',
    { classes: [{ ...trial, nextPlan: decided }], transactions: [] },
    'requestAndClasses',
    'wait_request',
    'continuedAndClasses',
    'completed',
  ],
  [
    'the tutor asked for later, and the parent goes on reading what was decided',
    {
      classes: [{ ...trial, nextPlan: { ...asked, paymentState: 'scheduled', matching: decided } }],
      transactions: [],
    },
    'request',
    'need_payment',
    'continuedAndClasses',
    'completed',
  ],
  [
    'the tutor asked for the lessons after the trial',
    {
      classes: [{ ...trial, nextPlan: asked }],
      transactions: [payment('requested', { class_: { nextPlan: asked } })],
    },
    'waitingAndClasses',
    'wait_payment',
    'payAndClasses',
    'wait_payment',
  ],
])('%s', (_, more, tutorBar, tutorGuide, parentBar, parentGuide) => {
  // No viewer is passed, so `isNotDecideEscrowAgreed` is false in all these rows; the question of
  // consent has its own test.
  const offer = offerWith(more);
  const [tutor, parent] = [tutorSideOf(offer), parentSideOf(offer)];
  expect({
    tutorBar: tutorBarOf(tutor, false),
    tutorGuide: tutorGuideOf(tutor, false),
    parentBar: parentBarOf(parent),
    parentGuide: parentGuideOf(parent),
  }).toEqual({ tutorBar, tutorGuide, parentBar, parentGuide });
});

test('the tutor is asked about safe payment once, and never in general again', () => {
  const viewer = { id: 7, userRole: 'tutor' } as LoginUser;
  const isAsked = (offer: Partial<LessonOffer>, who = viewer) =>
    tutorSideOf(offerWith(offer), who).isNotDecideEscrowAgreed;
  expect(isAsked({ isEscrowAgreed: undefined })).toBe(true);
  // A refusal is an answer as well: only undefined leaves the question open.
  expect(isAsked({ isEscrowAgreed: false })).toBe(false);
  expect(isAsked({ isEscrowAgreed: undefined, paymentMethod: 'direct' })).toBe(false);
  expect(isAsked({ isEscrowAgreed: undefined, tutor: { id: 7, isEscrowAgreed: true } })).toBe(
    false,
  );
  // Consent for good may stand on the offer's tutor, as above, or on the first entry of the
  // viewer's `tutors`; either one ends the question.
  const agreed = { ...viewer, tutors: [{ id: 7, isEscrowAgreed: true }] };
  expect(isAsked({ isEscrowAgreed: undefined }, agreed)).toBe(false);
  expect(isAsked({ isEscrowAgreed: undefined }, { ...viewer, userRole: 'parent' })).toBe(false);
});

test('whoever has left offers only the lessons that were', () => {
  expect(tutorBarOf(tutorSideOf(offerWith({ classes: [running] })), true)).toBe('classes');
  // A class still at 'wait_payment' is no history, so with the partner gone the bar is 'none'
  // although a class exists.
  const unpaid = offerWith({ classes: [{ id: 1, state: 'wait_payment' }] });
  expect(tutorBarOf(tutorSideOf(unpaid), true)).toBe('none');
});

test('requests for make-up lessons are told apart', () => {
  // Sessions mark a make-up request. Both payments wait for the parent, so the general list holds
  // two and the make-up list just this one.
  const makeUp = payment('requested', { sessions: [{ id: 1 }] });
  const side = tutorSideOf(offerWith({ transactions: [makeUp, payment('in_progress')] }));
  expect(side.tutorSendPaymentRquestAndWaitingParentPaymentTransactionsMakeUpSession).toEqual([
    makeUp,
  ]);
  expect(side.tutorSendPaymentRquestAndWaitingParentPaymentTransactions).toHaveLength(2);
});

// A refusal takes escrow and an explicit false together; a missing answer, or a false on a direct
// offer, is none.
test.each([
  [{ paymentMethod: 'escrow', isEscrowAgreed: false }, true],
  [{ paymentMethod: 'escrow' }, false],
  [{ paymentMethod: 'direct', isEscrowAgreed: false }, false],
] as const)('whether the tutor of %j refused safe payment: %s', (offer, isRefused) => {
  expect(isSafePaymentRefused(offer)).toBe(isRefused);
});
