/*
 * Checks when a review can be written, changed, rewarded or blurred, with the clock frozen so that
 * the limits of 14 and 90 days can be hit exactly. The first tests take the date, fee and state
 * rules one by one. The later ones pass whole lists of deals to `reviewStep`, which combines those
 * rules into a button title, the deals that can be reviewed now and a refusal if there are none.
 * Sample dates are counted back from the frozen moment, so the clock must be set before a test
 * body runs.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';

import {
  checkBlurReview,
  checkCanWriteReview,
  checkNotPastTwoWeeks,
  checkReviewModifyAvailable,
  checkReviewState,
  checkShowMatchingReviewButton,
  earnsReviewBenefit,
  getReviewUnavailableReason,
  isSameDeal,
  refusalOfWithheld,
  reviewStep,
} from './review';

/**
 * Fakes `Date` along with the timers. A test may call it again to move the clock, as the one on
 * the 14 days does.
 */
const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

/**
 * Without a zone this is read as local time, which suits limits that fall on local midnights.
 */
const NOW = '2024-12-20T09:00:00';

beforeEach(() => setNow(NOW));
afterEach(() => jest.useRealTimers());

/**
 * Steps back by calendar days and keeps the local time of 09:00, so a review from `ago(90)` sits
 * exactly on the limit, which still counts, and `ago(91)` is a full day past it.
 */
const ago = (days: number) => {
  const date = new Date(NOW);
  date.setDate(date.getDate() - days);
  return date.toISOString();
};

// The fee limit includes 80,000 itself. Any payment state that contains `reject` loses the
// benefit, while `waiting` keeps it.
test.each<[LessonMatching, boolean]>([
  [{ rewardLessonFee: 80_000 }, true],
  [{ rewardLessonFee: 79_999 }, false],
  [{}, false],
  [{ rewardLessonFee: 80_000, lessonType: 'demo_class' }, false],
  [{ rewardLessonFee: 80_000, reviewPaymentState: 'payment_rejected' }, false],
  [{ rewardLessonFee: 80_000, reviewPaymentState: 'waiting' }, true],
])('with %j a review earns something: %s', (matching, earns) => {
  expect(earnsReviewBenefit(matching)).toBe(earns);
});

test('a review can be changed up to exactly 90 days after it was written', () => {
  expect(checkReviewModifyAvailable({ createdAt: ago(90) })).toBe(true);
  expect(checkReviewModifyAvailable({ createdAt: ago(91) })).toBe(false);
  expect(checkReviewModifyAvailable(undefined)).toBe(false);
});

// 3 December plus 14 days is 17 December, 00:00 local time. One second earlier the wait still
// holds; at that very moment it is over, because the comparison is a strict "less than".
test('the 14 days end with the local midnight that begins the fifteenth day', () => {
  setNow('2024-12-16T23:59:59');
  expect(checkNotPastTwoWeeks('2024-12-03')).toBe(true);
  expect(checkCanWriteReview({ firstLessonDate: '2024-12-03' })).toBe(false);
  setNow('2024-12-17T00:00:00');
  expect(checkNotPastTwoWeeks('2024-12-03')).toBe(false);
  expect(checkCanWriteReview({ firstLessonDate: '2024-12-03' })).toBe(true);
});

/**
 * Has no `firstLessonDate` on purpose: the review button doesn't look at it, but `reviewStep`
 * treats such lessons as too early.
 */
const deal: LessonMatching = { completedAt: '2024-10-01', lessonFee: 80_000, lessonType: 'normal' };

test.each<[string, LessonMatching | undefined, boolean]>([
  ['a completed deal', deal, true],
  ['no deal', undefined, false],
  ['a deal that is not complete', { ...deal, completedAt: undefined }, false],
  ['a fee below the limit', { ...deal, lessonFee: 79_999 }, false],
  ['a demo class', { ...deal, lessonType: 'demo_class' }, false],
  ['a review from 90 days ago', { ...deal, review: { createdAt: ago(90) } }, true],
  ['a review from 91 days ago', { ...deal, review: { createdAt: ago(91) } }, false],
])('the review button of %s', (_, matching, shown) => {
  expect(checkShowMatchingReviewButton(matching)).toBe(shown);
});

// An empty review object still counts as written, and it is looked at before the date: even a
// first lesson in 2030 gives `alreadyWrite`. A missing date counts as not past the 14 days.
test.each([
  [{ firstLessonDate: '2020-01-01' }, {}, 'alreadyWrite'],
  [{ firstLessonDate: '2030-01-01', review: {} }, undefined, 'alreadyWrite'],
  [{ firstLessonDate: '2024-12-10' }, undefined, 'needTwoWeeks'],
  [{}, undefined, 'needTwoWeeks'],
  [{ firstLessonDate: '2024-12-01' }, undefined, 'canWrite'],
])('the review state of %j with %j', (matching, review, state) => {
  expect(checkReviewState(matching, review)).toBe(state);
});

const lesson = (days: number, review?: LessonMatching['review']) => ({
  matching: { firstLessonDate: ago(days), review },
});

// The order of the checks shows here. One young class decides for the whole list, even over a
// withheld review; then more than one class gives `unknown`; the review itself is looked at just
// for a single class.
test.each([
  ['no class', [], undefined],
  ['a young class', [lesson(10, { hiddenType: 'temp_hidden' })], 'before_14days'],
  ['a withheld review', [lesson(20, { hiddenType: 'temp_hidden' })], 'temp_hidden'],
  ['a review that can be changed', [lesson(20, { createdAt: ago(5) })], 'unknown'],
  ['an old review', [lesson(120, { createdAt: ago(100) })], undefined],
  ['no review', [lesson(20)], undefined],
  ['two old classes', [lesson(20), lesson(30)], 'unknown'],
  ['an old and a young class', [lesson(20), lesson(3)], 'before_14days'],
])('why %s cannot be reviewed', (_, classes, reason) => {
  expect(getReviewUnavailableReason(classes)).toBe(reason);
});

const tutor = (user: object) => ({ offer: { tutor: { user } } });

// The viewer 7 and the owner '7' are the same person, since ids match across number and string.
test.each([
  ['of my own page', tutor({}), 7, '7', 'parent', true],
  ['of another page', tutor({}), 8, 7, 'parent', false],
  ['for a tutor', tutor({}), 7, 7, 'tutor', false],
  ['by a blacklisted tutor', tutor({ isBlack: true }), 7, 7, 'tutee', false],
  ['by a tutor who left', tutor({ deletedAt: '2024-01-01' }), 7, 7, 'tutee', false],
  ['that I answered', { offer: { doneMyReview: true } }, 7, 7, 'tutee', false],
])('whether a review %s is blurred', (_, item, viewer, owner, role, blurred) => {
  expect(checkBlurReview(item, viewer, owner, role)).toBe(blurred);
});

// The listed deal decides what is compared: with a class, the class ids, so offer 7 in common is
// not enough; without one, the offer ids, even if the other deal has a class.
test('a class tells two deals of one consultation apart', () => {
  const offer = { id: 7 };
  expect(isSameDeal({ class_: { id: 1 }, offer }, { class_: { id: 2 }, offer })).toBe(false);
  expect(isSameDeal({ class_: { id: 1 } }, { classId: '1', offer })).toBe(true);
  expect(isSameDeal({ offer }, { class_: { id: 2 }, offerId: '7' })).toBe(true);
});

const written = (days: number, facts: object = {}) => ({ createdAt: ago(days), ...facts });
const young = { ...deal, firstLessonDate: ago(10) };
const old = { ...deal, firstLessonDate: ago(20) };
const [first, change] = ['후기 남기기', '후기 수정'] as const;

// The trial and the cheap lessons carry `canWriteReview: true` but no class, so the flag alone
// doesn't let them in. In the last case the review is found through the offer, yet a trial is not
// worth one.
test.each<[string, LessonMatching[]]>([
  ['no deal', []],
  ['a talk', [{}]],
  ['a trial', [{ ...old, lessonType: 'demo_class', canWriteReview: true }]],
  ['cheap lessons', [{ ...old, lessonFee: 79_999, canWriteReview: true }]],
  ['an old review', [{ ...old, review: written(91) }]],
  [
    'the trial before reviewed lessons',
    [{ ...old, lessonType: 'demo_class', offer: { id: 1, review: written(1) } }],
  ],
])('with %s there is nothing to review', (_, deals) => {
  expect(reviewStep(deals, false)).toBeUndefined();
});

// A number is how many deals can be reviewed now, a word is the reason for refusal. With a
// reviewed and a new deal both are open, and the title stays `first` because one has no review
// yet. With a reviewed and a young deal just the reviewed one is open, so the title is `change`. A
// fresh review can be changed even where the server's flag is false.
test.each<[string, LessonMatching[], title: string, outcome: number | string]>([
  ['lessons of three weeks', [old], first, 1],
  ['lessons of last week', [young], first, 'tooEarly'],
  ['lessons that have not begun', [deal], first, 'tooEarly'],
  ['lessons that the server opens', [{ ...young, canWriteReview: true }], first, 1],
  ['lessons that the server closes', [{ ...old, canWriteReview: false }], first, 'closed'],

  ['a fresh review', [{ ...old, review: written(89), canWriteReview: false }], change, 1],
  ['a fresh review of the offer', [{ ...old, offer: { id: 1, review: written(1) } }], change, 1],
  [
    'the review of another class',
    [{ ...old, class_: { id: 5 }, offer: { id: 1, review: written(1) } }],
    first,
    1,
  ],

  ['a reviewed and a new deal', [{ ...old, review: written(1) }, old], first, 2],
  ['a reviewed and a young deal', [{ ...old, review: written(1) }, young], change, 1],
  ['two young deals', [young, young], first, 'tooEarly'],
])('the button for %s', (_, deals, title, outcome) => {
  const step = reviewStep(deals, false);
  expect(step?.title).toBe(title);
  // A refusal is set just when no deal is open, so its reason is read first and the count takes
  // over without one.
  expect(step?.refusal?.reason ?? step?.deals.length).toBe(outcome);
});

test('a review that is withheld says why it stays as it is', () => {
  // The cast lets in a hidden type that the record type doesn't know; such a value must fall back
  // to the general `closed` refusal instead of an empty message.
  const answer = (hiddenType?: string) => refusalOfWithheld({ hiddenType } as LessonReview, true);
  expect(answer()).toBeUndefined();
  expect(answer('temp_hidden')?.message).toMatch(/심의 대기중/);
  expect(answer('real_delete')).toMatchObject({ reason: 'withheld' });
  expect(answer('something new')).toMatchObject({ reason: 'closed' });
});
