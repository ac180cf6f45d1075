/*
 * Checks the line of studies for a full record, one without a short name and an empty one.
 */
import type { LessonTutor } from '@/records/tutor';

import { studiesLine } from './tutorTexts';

const univInfo = {
  name: '한국대학교',
  shortName: '한국대',
  campus: { department: { name: '수학과' } },
};

// Missing parts keep their separators: three empty strings before the gender give three spaces.
test.each<[Partial<LessonTutor>, string]>([
  [
    { univInfo, univGrade: { id: 23, name: '23학번' }, user: { id: 1, gender: 'M' } },
    '한국대 수학과 23학번 남자',
  ],
  [{ univInfo: { ...univInfo, shortName: '' } }, '한국대학교 수학과  여자'],
  [{}, '   여자'],
])('the line of %j', (tutor, line) => {
  expect(studiesLine({ id: 1, ...tutor })).toBe(line);
});
