import type { LessonMatching, MatchingState } from '@/records/matching';

import {
  type DealStep,
  dealStepOf,
  earnsPayback,
  getMatchingStep,
  isConvertingTrial,
  type MatchingEvent,
  matchingStateAfter,
  matchingStateAfterAnswer,
  pageAfterDecision,
} from './deal';

const dated: LessonMatching = { firstLessonDate: '2027-01-05', lessonType: 'normal' };
const priced: LessonMatching = { ...dated, subjectIds: [1], lessonFee: 1 };

test.each<[LessonMatching | undefined, number]>([
  [undefined, 0],
  [{ firstLessonDate: '2027-01-05' }, 0],
  [{ ...dated, subjects: [], subjectIds: [] }, 1],
  [{ ...dated, subjects: [{ id: '1', name: '수학' }], lessonFee: 0 }, 2],
  [{ ...priced, vbankName: '국민은행', images: [] }, 3],
  [priced, 3],
  [{ ...priced, vbankName: '국민은행' }, 4],
])('the registration %j goes on at step %i', (matching, step) => {
  expect(getMatchingStep(matching)).toBe(step);
});

const completedAt = '2027-01-05';
test.each<[MatchingEvent, LessonMatching, MatchingState]>([
  ['savedByTutor', {}, 'matching_need_finish'],
  ['savedByTutor', { completedAt }, 'matching_complete'],
  ['savedByParent', {}, 'matching_tutee'],
  ['savedByParent', { completedAt }, 'matching_complete'],
  ['deposited', {}, 'matching_complete'],
  ['canceledByParent', { completedAt, isChangeToNormal: true }, 'matching_complete'],
  ['canceledByParent', { completedAt }, 'matching_payback'],
  ['canceledByParent', { lessonType: 'normal' }, 'matching_ing'],
  ['canceledByParent', {}, 'matching_enter'],
])('%s with %j leads to %s', (event, matching, state) => {
  expect(matchingStateAfter(event, matching)).toBe(state);
});

test.each<[string, MatchingState, MatchingState]>([
  ['progress_willnot', 'matching_need_finish', 'matching_not'],
  ['progress_ing', 'matching_enter', 'matching_ing'],
  ['progress_ing', 'matching_need_finish', 'matching_need_finish'],
  ['progress_will', 'matching_enter', 'matching_enter'],
])('the answer %s turns %s into %s', (answer, before, after) => {
  expect(matchingStateAfterAnswer(answer, before)).toBe(after);
});

test('a trial is converted while its follower is not complete', () => {
  const offer = { id: 1, matching: { lessonType: 'demo_class' as const } };
  expect(isConvertingTrial({ ...offer, matchingState: 'matching_complete' })).toBe(true);
  expect(isConvertingTrial({ ...offer, matchingState: 'matching_need_finish' })).toBe(false);
  const follower = { id: 1, matching: { demoMatching: { key: 1 } } };
  expect(isConvertingTrial({ ...follower, matchingState: 'matching_need_finish' })).toBe(true);
  expect(isConvertingTrial({ ...follower, matchingState: 'matching_complete' })).toBe(false);
});

const onTime = { firstLessonDate: '2024-02-10' };
const early = { firstLessonDate: '2024-01-10' };
const told = { rewardLessonFee: 400_000 };
test.each<[DealStep, DealStep, LessonMatching]>([
  ['result', 'claim', { completedAt }],
  ['result', 'result', { completedAt, ...told }],
  ['result', 'result', { completedAt, ...early, demoClassKey: 1 }],
  ['result', 'claim', { completedAt, ...onTime, demoClassKey: 1 }],
  ['result', 'claim', { completedAt, ...early }],
  ['confirm', 'decision', told],
  ['continue', 'decision', { ...told, lessonType: 'normal' }],
  ['continue', 'register', { lessonType: 'normal' }],
  ['continue', 'register', {}],
])('a tutor goes on with %s, a learner with %s, for %j', (tutor, learner, matching) => {
  expect(dealStepOf(matching, true)).toBe(tutor);
  expect(dealStepOf(matching, false)).toBe(learner);
});

test.each<[string | undefined, boolean]>([
  [undefined, false],
  ['soon', false],
  ['2024-01-16', false],
  ['2024-01-17', true],
  ['2026-03-02', true],
])('lessons from %s on earn a payback: %s', (firstLessonDate, earns) => {
  expect(earnsPayback({ firstLessonDate })).toBe(earns);
});

test.each<[MatchingState, LessonMatching, string | undefined]>([
  ['matching_tutee', {}, 'decision'],
  ['matching_tutee', { demoMatching: { key: 1 } }, 'decision'],
  ['matching_complete', { lessonType: 'normal' }, 'result'],
  ['matching_complete', { lessonType: 'demo_class' }, 'result'],
  ['matching_complete', { lessonType: 'demo_class', isChangeToNormal: true }, undefined],
  ['matching_payback', { lessonType: 'normal' }, undefined],
  ['matching_enter', {}, undefined],
])('%s with %j shows next: %s', (state, matching, page) => {
  expect(pageAfterDecision(state, matching)).toBe(page);
});
