import type { LessonMatching } from '@/records/matching';

import {
  checkBlurReview,
  checkCanWriteReview,
  checkNotPastTwoWeeks,
  checkReviewModifyAvailable,
  checkReviewState,
  checkShowMatchingReviewButton,
  getReviewUnavailableReason,
  isFromOneDayBeforeTargetDateAndAfter,
  isSameDeal,
  refusalOfClass,
} from './review';

const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });

const NOW = '2024-12-20T09:00:00';

beforeEach(() => setNow(NOW));
afterEach(() => jest.useRealTimers());

const ago = (days: number) => {
  const date = new Date(NOW);
  date.setDate(date.getDate() - days);
  return date.toISOString();
};

test('a review can be changed up to exactly 90 days after it was written', () => {
  expect(checkReviewModifyAvailable({ createdAt: ago(90) })).toBe(true);
  expect(checkReviewModifyAvailable({ createdAt: ago(91) })).toBe(false);
  expect(checkReviewModifyAvailable(undefined)).toBe(false);
});

test('the 14 days end with the local midnight that begins the fifteenth day', () => {
  setNow('2024-12-16T23:59:59');
  expect(checkNotPastTwoWeeks('2024-12-03')).toBe(true);
  expect(checkCanWriteReview({ firstLessonDate: '2024-12-03' })).toBe(false);
  setNow('2024-12-17T00:00:00');
  expect(checkNotPastTwoWeeks('2024-12-03')).toBe(false);
  expect(checkCanWriteReview({ firstLessonDate: '2024-12-03' })).toBe(true);
});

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

test.each([
  ['2024-12-21T08:00:00', true],
  ['2024-12-21T10:00:00', false],
  ['2024-12-19T09:00:00', true],
  // Midnight UTC, which is 9 in the morning here: exactly 24 hours ahead.
  ['2024-12-21', true],
  ['2024-12-22', false],
  ['', false],
])('a payment warning for %s', (date, shown) => {
  expect(isFromOneDayBeforeTargetDateAndAfter(date)).toBe(shown);
});

test('a class tells two deals of one consultation apart', () => {
  const offer = { id: 7 };
  expect(isSameDeal({ class_: { id: 1 }, offer }, { class_: { id: 2 }, offer })).toBe(false);
  expect(isSameDeal({ class_: { id: 1 } }, { classId: '1', offer })).toBe(true);
  expect(isSameDeal({ offer }, { class_: { id: 2 }, offerId: '7' })).toBe(true);
});

const early = /14일이 지나야/;
const closed = /작성이 불가능/;
test.each<[string, LessonMatching | undefined, RegExp | undefined]>([
  ['a deal that can be reviewed', { ...deal, canWriteReview: true }, undefined],
  [
    'a review of one that is older than two weeks',
    { firstLessonDate: ago(30), review: {} },
    undefined,
  ],
  ['a deal of last week', { firstLessonDate: ago(7) }, early],
  ['no deal', undefined, early],
  ['an old deal that was never open', { firstLessonDate: ago(30) }, closed],
  [
    'a review that is looked into',
    { canWriteReview: true, review: { hiddenType: 'temp_hidden' } },
    /심의 대기중/,
  ],
  [
    'a review that was taken down',
    { firstLessonDate: ago(30), review: { hiddenType: 'temp_delete' } },
    /임시 중단/,
  ],
  [
    'a review that was taken down within two weeks',
    { firstLessonDate: ago(7), review: { hiddenType: 'real_delete' } },
    early,
  ],
])('a press on the review button with %s', (_, matching, text) => {
  const answer = refusalOfClass(matching);
  if (text) expect(answer?.message).toMatch(text);
  else expect(answer).toBeUndefined();
});
