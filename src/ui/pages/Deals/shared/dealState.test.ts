/*
 * Checks two rules on plain records, with no mocks: the step at which a registration goes on, and
 * whether the date of the first lesson earns a payback.
 */
import type { LessonMatching } from '@/records/matching';

import { earnsPayback, getMatchingStep } from './dealState';

const dated: LessonMatching = { firstLessonDate: '2027-01-05', lessonType: 'normal' };
const priced: LessonMatching = { ...dated, subjectIds: [1], lessonFee: 1 };

// Each row fills in one more answer. An empty list of images holds the registration at step 3 even
// with a bank name, while a missing list lets it reach 4.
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

// The rows of 16 and 17 January fix the border. They need a time zone ahead of UTC: in Korea the
// limit is 15:00 UTC on the 16th, between the two. Unreadable dates become NaN, which compares as
// false.
test.each<[string | undefined, boolean]>([
  [undefined, false],
  ['soon', false],
  ['2024-01-16', false],
  ['2024-01-17', true],
  ['2026-03-02', true],
])('lessons from %s on earn a payback: %s', (firstLessonDate, earns) => {
  expect(earnsPayback({ firstLessonDate })).toBe(earns);
});
