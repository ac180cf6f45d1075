/*
 * Checks the two short texts about a member, first for the member's own profile and then for the
 * counterpart of a consultation. The rows share one address, grade and university and change only
 * what matters to the case.
 */
import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';

import { getProfileInfoText, getProfileInfoTextFromRequestTutor } from './profileInfo';

const address = {
  state: { id: 's', name: '서울특별시', shortName: '서울' },
  city: { id: 1, name: '강남구' },
};
const lessonGrade = { id: 4, name: '고2' };
const lessonGradeDepartment = { id: 2, name: '자연계' };
const requests = [{ id: 1, lessonGrade, lessonGradeDepartment }];
const campus = { name: '[본교]', department: { name: '수학과' } };
/**
 * 대학교 occurs twice in this name on purpose. The profile text shortens only the first and keeps
 * 나라대학교, while the text for a counterpart shortens both.
 */
const univInfo = { name: '가나대학교부설나라대학교', campus };

test.each<[string, boolean, Partial<LoginUser>, string | undefined, string, string]>([
  ['a mother in the salon', true, { gender: 'F' }, 'salon', '서울 강남구', '고2 엄마'],
  ['a father elsewhere', true, { gender: 'M' }, 'tutee', '서울', '고2 아빠'],
  ['a parent in full', false, { gender: 'F' }, undefined, '고2 엄마', '서울'],
  ['a student', true, { userRole: 'tutee' }, 'salon', '고2 자연계', '서울'],
  [
    'a tutor',
    true,
    { userRole: 'tutor', tutors: [{ id: 1, univInfo }] },
    undefined,
    '가나대부설나라대학교 [본교]',
    '수학과',
  ],
  ['a tutor who tells nothing', true, { userRole: 'tutor' }, undefined, '', ''],
  ['the staff', true, { userRole: 'admin' }, 'salon', '', ''],
])('%s', (_, isCompact, member, board, firstInfoText, secondInfoText) => {
  // `member` is spread last, so a row may replace the role: those that name none are parents.
  const user = { userRole: 'parent', address, requests, ...member } as const;
  expect(getProfileInfoText(isCompact, user, board)).toEqual({ firstInfoText, secondInfoText });
});

/**
 * Has no role of its own, which is why the row "of no role" expects two empty texts.
 */
const request: Partial<LessonRequest> = { address, lessonGrade, lessonGradeDepartment };
/**
 * The role is found in the nested `user` here and on the request itself for the parent below, so
 * both places are covered.
 */
const student: Partial<LessonRequest> = { ...request, user: { id: 1, userRole: 'tutee' } };
const parent: Partial<LessonRequest> = { ...request, gender: 'F', userRole: 'parent' };

// An empty object for the tutor counts as none, and the request is read. A tutor with any field
// wins over the request, even if no university is known: the last row stays empty and does not
// fall back to the student.
test.each([
  ['a student, in short', true, student, undefined, '고2', '강남구'],
  ['a student', false, student, undefined, '고2 자연계', '서울특별시 강남구'],
  [
    'without a grade',
    false,
    { ...student, lessonGrade: undefined },
    {},
    '자연계',
    '서울특별시 강남구',
  ],
  ['a parent', false, parent, undefined, '고2 엄마', '서울특별시 강남구'],
  ['a parent, in short', true, parent, undefined, '고2', '강남구'],
  ['nobody', false, {}, {}, '', ''],
  ['of no role', false, request, undefined, '', ''],
  ['a tutor', true, student, { univInfo }, '가나대부설나라대[본교]', '수학과'],
  ['a tutor without a university', true, student, { univAuthStatus: 'none' }, '', ''],
] as const)('the counterpart: %s', (_, isShort, asked, tutor, firstInfoText, secondInfoText) => {
  expect(getProfileInfoTextFromRequestTutor(isShort, asked, tutor)).toEqual({
    firstInfoText,
    secondInfoText,
  });
});
