/*
 * Checks dealStepOf for both roles at once: a row names the tutor's step, the learner's step and
 * the deal that both of them look at.
 */
import type { LessonMatching } from '@/records/matching';

import { type DealStep, dealStepOf } from './dealStep';

const completedAt = '2027-01-05';

const onTime = { firstLessonDate: '2024-02-10' };
const early = { firstLessonDate: '2024-01-10' };
/**
 * Alone, this fee makes an uncompleted deal wait for the tutor's answer ('confirm'). With a lesson
 * type beside it the tutor gets 'continue', while the learner stays at 'decision'.
 */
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
