/*
 * Checks the pure rules behind the page for a sent request: which rows it yields, how many
 * benefits they bring and which step is open to the tutor. The fixtures build on one another, so a
 * change to `plan` reaches the regular, trial and later plans alike. The benefit cases run
 * `sentLessons` first, and so cover the way from a raw request to the count.
 */
import type { EscrowClass, EscrowPlan, EscrowTransaction } from '@/records/escrow';

import { benefitsOf, sentLessons, sentStepOf } from './sentRequest';

const plan: EscrowPlan = {
  lessonType: 'normal',
  seq: 1,
  firstLessonDate: '2027-02-01',
  totalSessionCount: 8,
  lessonFee: 480_000,
};
/**
 * A `seq` above 1 on a normal plan is what marks a later month.
 */
const later = { ...plan, seq: 2 };
const regular: EscrowClass = { id: 1, lessonType: 'normal', plan };
const trial: EscrowClass = {
  id: 2,
  lessonType: 'demo_class',
  plan: { ...plan, lessonType: 'demo_class', seq: 0 },
};
const lesson = { id: 8, makeUpSessionLessonDate: '2027-02-03', makeUpSessionLessonFee: 50_000 };

// The class has a plan of 8 sessions for 480,000, so the undefined count and the fees of 50,000
// and 60,000 prove that nothing of the plan leaks into the rows.
test('make-up lessons show date and fee of their own, under the subjects of their class', () => {
  const subjects = [{ id: '201', name: '수학' }];
  const second = { ...lesson, id: 9, makeUpSessionLessonFee: 60_000 };
  const rows = sentLessons({ class_: { ...regular, subjects }, sessions: [lesson, second] });
  const row = { lessonType: 'makeup_session', subjects, firstLessonDate: '2027-02-03' };
  expect(rows).toMatchObject([
    { ...row, id: 8, fee: 50_000, sessionCount: undefined },
    { ...row, id: 9, fee: 60_000, sessionCount: undefined },
  ]);
});

// There are 7 benefits. A trial loses the career and leaves 6, a later month loses rank, level and
// cash and leaves 4. An empty request counts as a trial, because `every` is true for an empty
// list. In the fourth case the normal type of `nextPlan` outweighs the trial type of the class,
// hence 7.
test.each<[string, EscrowTransaction, isContinuing: boolean, count: number]>([
  ['nothing yet', {}, false, 6],
  ['a trial', { classes: [trial] }, false, 6],
  ['a trial and regular lessons', { classes: [trial, regular] }, false, 7],
  ['lessons that follow a trial', { class_: { ...trial, nextPlan: plan } }, false, 7],
  ['a later month', { class_: { ...regular, nextPlan: later } }, true, 4],
  ['a make-up lesson of it', { class_: { ...regular, plan: later }, sessions: [lesson] }, true, 4],
])('with %s a tutor gains so much', (_, request, isContinuing, count) => {
  const gained = benefitsOf(sentLessons(request));
  expect([gained.isContinuing, gained.benefits.length]).toEqual([isContinuing, count]);
});

// The state is judged before the contents: `in_progress` and a missing state both lead to help
// although there are classes to change. Sessions come before the plan of their class, and a class
// with neither plan gives no step.
test.each<[EscrowTransaction, ReturnType<typeof sentStepOf>]>([
  [{ state: 'requested', classes: [regular] }, 'changeFirst'],
  [{ state: 'scheduled', class_: { id: 1, nextPlan: later } }, 'changeClass'],
  [{ state: 'requested', class_: regular, sessions: [lesson] }, 'changeMakeUp'],
  [{ state: 'requested', class_: regular, sessions: [lesson, lesson] }, 'chooseMakeUp'],
  [{ state: 'requested', class_: { id: 1 } }, undefined],
  [{ state: 'rejected', class_: { id: 1, nextPlan: later } }, 'changeClass'],
  [{ state: 'in_progress', classes: [regular] }, 'askForHelp'],
  [{ classes: [regular] }, 'askForHelp'],
])('the tutor of %j can do: %s', (request, step) => {
  expect(sentStepOf(request)).toBe(step);
});
