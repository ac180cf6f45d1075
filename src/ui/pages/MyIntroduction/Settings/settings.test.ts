/*
 * Checks how the settings read sparse records, and that the search state shows more than it sends.
 */
import type { LessonTutor } from '@/records/tutor';

import { tutorSettings } from './settings';

/**
 * Taken by position, so a new order in `tutorSettings` would mix up these names.
 */
const [state, count, academies] = tutorSettings;

// In the second row the record holds 2 places but no state. A missing state counts as
// 'not_needed', so the count shows 0 and is switched off.
test.each<[Partial<LessonTutor>, unknown[]]>([
  [{}, ['not_needed', 0, 'no']],
  [{ lessonRecruitmentCount: 2, academyRequirementState: 'get' }, ['not_needed', 0, 'get']],
  [{ lessonRequirementState: 'needed', lessonRecruitmentCount: 2 }, ['needed', 2, 'no']],
])('the introduction %j shows %j', (tutor, shown) => {
  expect([state, count, academies].map((setting) => setting?.codeOf(tutor))).toEqual(shown);
  expect(count?.isOff?.(tutor)).toBe(shown[0] === 'not_needed');
});

test('who looks for nobody has no places left to count, but only the state is sent', () => {
  const code = 'not_needed' as never;
  expect(state?.patchOf(code)).toEqual({ lessonRequirementState: 'not_needed' });
  expect(state?.shownOf?.(code)).toEqual({
    lessonRequirementState: 'not_needed',
    lessonRecruitmentCount: 0,
  });
});
