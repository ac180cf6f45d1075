import type { LessonTutor } from '@/records/tutor';

import { givesCashReceipts, isVerified, studiesLine } from './tutorTexts';

const univInfo = {
  name: '한국대학교',
  shortName: '한국대',
  campus: { department: { name: '수학과' } },
};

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

test('only approved papers count', () => {
  const licence = (state: string): LessonTutor => ({
    id: 1,
    listAuthDoc: [{ docType: 'BUSINESS_LICENSE', state }],
  });
  expect(givesCashReceipts(licence('approved'))).toBe(true);
  expect(givesCashReceipts(licence('checking'))).toBe(false);
  expect(givesCashReceipts({ id: 1 })).toBe(false);
});

test('a tutor is verified by identity and university together', () => {
  const user = { id: 1, isAuth: true };
  expect(isVerified({ id: 1, user, univAuthStatus: 'accept' })).toBe(true);
  expect(isVerified({ id: 1, user, univAuthStatus: 'reject' })).toBe(false);
  expect(isVerified({ id: 1, univAuthStatus: 'accept' })).toBe(false);
});
