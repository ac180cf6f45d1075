/*
 * Checks the rules by which an offer moves from state to state, which page follows a decision, and
 * which of two linked deals is meant. The state tests are plain tables of input and outcome. The
 * key tests share one linked pair: a trial with key 1 and the lessons after it with key 2, each
 * holding the other's key.
 */
import type { LessonMatching, MatchingState } from '@/records/matching';

import {
  dealKeyOf,
  isConvertingTrial,
  type MatchingEvent,
  matchingStateAfter,
  matchingStateAfterAnswer,
  pageAfterDecision,
} from './deal';

const completedAt = '2027-01-05';
// Completion is looked at before the kind of lesson: a canceled deal with completedAt goes to
// payback or, if changed to normal, stays complete. Without it, a known lessonType leads to
// matching_ing and an unknown one to matching_enter.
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

// An unfinished registration keeps its state on 'progress_ing' but loses it on 'progress_willnot'.
test.each<[string, MatchingState, MatchingState]>([
  ['progress_willnot', 'matching_need_finish', 'matching_not'],
  ['progress_ing', 'matching_enter', 'matching_ing'],
  ['progress_ing', 'matching_need_finish', 'matching_need_finish'],
  ['progress_will', 'matching_enter', 'matching_enter'],
])('the answer %s turns %s into %s', (answer, before, after) => {
  expect(matchingStateAfterAnswer(answer, before)).toBe(after);
});

test('a trial is converted while its follower is not complete', () => {
  // Without the assertion the kind would widen to a plain string.
  const offer = { id: 1, matching: { lessonType: 'demo_class' as const } };
  expect(isConvertingTrial({ ...offer, matchingState: 'matching_complete' })).toBe(true);
  expect(isConvertingTrial({ ...offer, matchingState: 'matching_need_finish' })).toBe(false);
  // The later deal is recognised by its demoMatching and gives the opposite answers: true until it
  // is complete, false from then on.
  const follower = { id: 1, matching: { demoMatching: { key: 1 } } };
  expect(isConvertingTrial({ ...follower, matchingState: 'matching_need_finish' })).toBe(true);
  expect(isConvertingTrial({ ...follower, matchingState: 'matching_complete' })).toBe(false);
});

// With 'matching_tutee' the deal's details do not matter. A complete trial leads to the result
// unless it has been changed to normal.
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

const trialDeal: LessonMatching = { key: 1, changedNormalKey: 2 };
const afterTrial: LessonMatching = { key: 2, demoClassKey: 1 };
/**
 * The offer carries the later deal, so in the first row the answer 1 can come just from the
 * pressed trial.
 */
const latest = { matching: afterTrial };
// The second column holds the whole argument list, spread into the call. An empty matching has no
// key, so the offer's deal is read and gives 2; a deal without demoClassKey answers 'trial' with
// its own key, 3.
test.each<[string, Parameters<typeof dealKeyOf>, number | undefined]>([
  ['a trial that was pressed', [{ offer: latest, matching: trialDeal }], 1],
  ['what follows it', [{ offer: latest, matching: trialDeal }, 'afterTrial'], 2],
  ['a trial that nothing follows yet', [{ matching: { key: 1 } }, 'afterTrial'], 1],
  ['the trial before what was pressed', [{ matching: afterTrial }, 'trial'], 1],
  ['a deal without a trial', [{ matching: { key: 3 } }, 'trial'], 3],
  ['nothing was pressed but the offer', [{ offer: latest, matching: {} }], 2],
  ['an offer without a deal', [{ offer: {} }], undefined],
])('which deal is meant: %s', (_name, args, key) => {
  expect(dealKeyOf(...args)).toBe(key);
});
