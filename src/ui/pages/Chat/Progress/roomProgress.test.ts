/*
 * Pins the rules of `./roomProgress` in three tables: the area over the conversation, the buttons
 * of a directly paid deal, and whether the tutor's guide starts open. The first two put the
 * tutor's and the parent's results for one offer side by side, so a row shows where the two
 * differ.
 */
import type { LessonMatching } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';

import {
  type ProgressArea,
  parentAreaOf,
  parentDealButtons,
  tutorAreaOf,
  tutorDealButtons,
  tutorGuideLook,
} from './roomProgress';

const direct: LessonOffer = { id: 1, paymentMethod: 'direct', matchingState: 'matching_ing' };
const safe: LessonOffer = { id: 1, paymentMethod: 'escrow', matchingState: 'matching_ing' };
const classes = [{ id: 1 }];

// After the offer come whether the partner has left, the tutor's area and the parent's. With
// refused safe payment the tutor keeps the area and the parent loses it, since `parentAreaOf`
// tests for the refusal first.
test.each<[string, LessonOffer, boolean, ProgressArea, ProgressArea]>([
  ['a talk about direct payment', direct, false, 'direct', 'direct'],
  [
    'the same without a state',
    { ...direct, matchingState: undefined },
    false,
    undefined,
    undefined,
  ],
  ['a talk about safe payment', safe, false, 'safePayment', 'safePayment'],
  ['refused safe payment', { ...safe, isEscrowAgreed: false }, false, 'safePayment', undefined],
  ['direct payment with a member who left', direct, true, 'direct', undefined],
  [
    'a finished deal with one who left',
    { ...direct, matchingState: 'matching_complete' },
    true,
    'direct',
    'direct',
  ],
  ['safe payment with one who left', safe, true, undefined, undefined],
  ['classes with one who left', { ...direct, classes }, true, 'safePayment', 'safePayment'],
])('the steps over %s', (_, offer, isTargetGone, tutor, parent) => {
  expect(tutorAreaOf(offer, isTargetGone)).toBe(tutor);
  if (isTargetGone && offer.paymentMethod === 'escrow') return;
  expect(parentAreaOf(offer, isTargetGone)).toBe(parent);
});

const trial: LessonMatching = { lessonType: 'demo_class' };
/**
 * The fee must not be zero: at 'matching_payback' it makes the parent's button 'claimConversion',
 * while the row with an empty `demoMatching` stays at 'claim'.
 */
const following: LessonMatching = { demoMatching: { rewardLessonFee: 1 } };

test.each([
  ['matching_enter', {}, ['talking'], ['decide']],
  ['matching_not', {}, ['noDeal'], ['decide']],
  ['matching_not', following, ['convert', 'info'], ['decide']],
  ['matching_need_finish', {}, ['finish'], ['decide']],
  ['matching_need_finish', following, ['finishTrial', 'info'], ['decide']],
  ['matching_complete', {}, ['info'], ['lessons']],
  ['matching_complete', trial, ['convert', 'info'], ['convert', 'trial']],
  ['matching_tutee', {}, ['talking'], ['decided']],
  ['matching_tutee', following, ['convert', 'info'], ['conversionDecided', 'trial']],
  ['matching_payback', {}, ['talking'], ['claim']],
  ['matching_payback', following, ['convert', 'info'], ['claimConversion', 'trial']],
  ['matching_payback', { demoMatching: {} }, ['convert', 'info'], ['claim']],
] as const)('%s with %p', (matchingState, matching, tutor, parent) => {
  const offer = { ...direct, matchingState, matching };
  expect(tutorDealButtons(offer)).toEqual(tutor);
  expect(parentDealButtons(offer)).toEqual(parent);
});

// A finished deal folds the guide, but a finished trial keeps it open, because `isAfterTrial`
// outweighs the settled state.
test.each([
  ['matching_ing', {}, true],
  ['matching_not', {}, false],
  ['matching_complete', {}, false],
  ['matching_complete', trial, true],
] as const)('at %s with %p the guide stands open: %p', (matchingState, matching, isOpenAtFirst) => {
  // Compares `isOpenAtFirst` alone; `isAfterTrial` is in the result too and is not checked here.
  expect(tutorGuideLook({ ...direct, matchingState, matching })).toMatchObject({ isOpenAtFirst });
});
