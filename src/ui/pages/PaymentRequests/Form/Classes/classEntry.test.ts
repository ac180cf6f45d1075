/*
 * Pins down what a class holds when the form opens, what a change of type does to count and
 * consent, and which subjects a class starts with or may choose. The functions are pure, so plain
 * records go in and the results are compared directly.
 */
import type { RequestEntry } from '../../shared/sendRequest';
import {
  type EntryUse,
  firstEntry,
  startEntry,
  subjectChoiceOf,
  withLessonType,
} from './classEntry';

const told = { firstLessonDate: '2027-02-01', lessonFee: 480_000 };
const plan = { ...told, totalSessionCount: 8, seq: 1 };
/**
 * Differs from told and plan in each value, so a result shows which source it was read from.
 */
const later = { firstLessonDate: '2027-03-01', lessonFee: 500_000, totalSessionCount: 4 };
const nextPlan = { ...later, lessonType: 'short_term' as const };

// The third column names only what should differ from the item. In the second row the count of 8
// is gone, because the plan is rebuilt from matching; in the sixth the 4 of the next plan is left
// blank.
test.each<[use: EntryUse, item: RequestEntry, start: RequestEntry]>([
  [{}, { plan }, { plan }],
  [{ parentFirstMakeDecision: true }, { matching: told, plan }, { plan: told }],
  [{ isReRequest: true }, { plan, nextPlan }, { plan }],
  [{ isReRequest: true }, { nextPlan }, { plan: nextPlan }],
  [{ isChangeToNormal: true }, { lessonType: 'demo_class', nextPlan }, { plan: later }],
  [
    { isChangeToNormal: true, parentFirstMakeDecision: true },
    { nextPlan },
    { plan: { ...later, totalSessionCount: undefined } },
  ],
  [{ isModifyRequest: true }, { nextPlan }, { lessonType: 'short_term', plan: later }],
])('with %j the class %j starts as %j', (use, item, start) => {
  // Spreading false or undefined adds nothing, so the type is forced only for a change to normal
  // lessons.
  const lessonType = use.isChangeToNormal && { lessonType: 'normal' };
  expect(startEntry(item, use)).toEqual({ ...item, ...lessonType, ...start });
});

test('a trial has one lesson, and consent goes with the type that it is about', () => {
  const trial = withLessonType({ plan }, 'demo_class');
  expect(trial).toEqual({
    lessonType: 'demo_class',
    demoAgree: true,
    plan: { ...plan, totalSessionCount: 1 },
  });
  // The count stays 1 on the way back: the earlier 8 is not remembered.
  expect(withLessonType(trial, 'normal')).toEqual({ lessonType: 'normal', plan: trial.plan });
});

const [math, english, art] = ['수학', '영어', '미술'].map((name, id) => ({ id: `${id}`, name }));

test('subjects of other classes are barred, those of the class itself are not', () => {
  // Of the taken subjects, art is the class's own and drops out, which leaves math barred.
  expect(subjectChoiceOf([art], [math, english], [math, art])).toEqual({
    subjects: [math, english, art],
    barred: [math],
  });
});

test('the lessons after a trial begin with the subjects of the consultation', () => {
  const class_ = { offer: { id: 1, subjects: [math] } };
  expect(firstEntry(class_, { isInitial: true }).subjects).toBeUndefined();
  expect(firstEntry(class_, { isChangeToNormal: true }).subjects).toEqual([math]);
});
