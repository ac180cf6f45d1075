/*
 * Checks the pure steps behind the age, subject and university flag choices, without rendering a
 * page. The subject steps start from one shared opened choice and are compared by the four members
 * of a SubjectChoice. The expectations lean on toEqual, which treats an undefined member as
 * absent.
 */
import type { AgeRange } from '../params';
import { greatestAges, rangeOf } from './ages';
import {
  answerOf,
  openedWith,
  reset,
  type SubjectChoice,
  toggleAll,
  toggleSpecialist,
  toggleSubject,
  withSubjects,
} from './subjectFilter';
import { toggleFlag } from './universityFilter';

// Each entry has a name, the chosen range and the range that is kept. -1 is less than 20, so the
// comparison that drops 28 beside 30 also drops "no limit" beside 20. A least age of 0 or 51
// forces max to -1 whatever was chosen.
test.each<[string, AgeRange, AgeRange]>([
  ['no limit is none beside a least age', { min: 20, max: -1 }, { min: 20 }],
  ['no limit stays without one', { max: -1 }, { max: -1 }],
  ['a greatest age below the least one goes', { min: 30, max: 28 }, { min: 30 }],
  ['both may be the same', { min: 30, max: 30 }, { min: 30, max: 30 }],
  ['everybody', { min: 0, max: 28 }, { min: 0, max: -1 }],
  ['the oldest', { min: 51, max: 28 }, { min: 51, max: -1 }],
])('an age range: %s', (_, chosen, range) => {
  expect(rangeOf(chosen)).toEqual(range);
});

// From 48 there are 50 - 48 + 1 = 3 years, after the entry for no limit.
test('the greatest age begins at the least one', () => {
  const codes = greatestAges({ min: 48 }).map(({ code }) => code);
  expect(codes).toEqual([-1, 48, 49, 50]);
});

const [math, english] = ['수학', '영어'].map((name) => ({ code: name, name }));
/**
 * wantsSpecialist is true from here on, because a specialised subject is given.
 */
const start = openedWith({ subjects: [math, english], specializedSubject: math });

// A specializedSubject left out of an expectation must have been cleared. Four steps drop it by
// design: asking for all, pressing it again, taking it off the list and starting again.
test.each<[string, (choice: SubjectChoice) => SubjectChoice, Partial<SubjectChoice>]>([
  ['asking for all', toggleAll, { onlyAllSubject: true, wantsSpecialist: false }],
  [
    'asking for a specialist after all',
    (choice) => toggleSpecialist(toggleAll(choice)),
    { onlyAllSubject: false, wantsSpecialist: true },
  ],
  [
    'pressing the chosen one again',
    (choice) => toggleSubject(choice, math),
    { wantsSpecialist: true },
  ],
  [
    'another one',
    (choice) => toggleSubject(choice, english),
    { wantsSpecialist: true, specializedSubject: english },
  ],
  [
    'taking the chosen one off the list',
    (choice) => withSubjects(choice, [english]),
    { subjects: [english], wantsSpecialist: true },
  ],
  ['starting again', reset, { subjects: [], wantsSpecialist: true }],
])('subjects: %s', (_, act, expected) => {
  const { subjects, onlyAllSubject, wantsSpecialist, specializedSubject } = act(start);
  expect({ subjects, onlyAllSubject, wantsSpecialist, specializedSubject }).toEqual({
    subjects: start.subjects,
    onlyAllSubject: false,
    ...expected,
  });
});

test('an answer names the three members', () => {
  expect(answerOf(openedWith({}))).toEqual({ subjects: [], onlyAllSubject: false });
});

// The flags not pressed must be false and not merely missing, as toEqual tells false from
// undefined.
test('a press on one flag says yes or no for all three', () => {
  expect(toggleFlag({}, 'onlyGraduated')).toEqual({
    onlyGraduated: true,
    onlyEducationRelated: false,
    onlyMedicalSchool: false,
  });
});
