/*
 * Pins down which message checkCareer gives for which gap, what writtenCareer sends and when
 * checkMatchingCareer is satisfied. Two complete careers serve as a base, and the cases spread
 * changed fields over them, so that the expected message points at the change.
 */
import type { LessonCareer } from '@/records/tutor';

import {
  checkCareer,
  checkMatchingCareer,
  type MatchingCareerForm,
  writtenCareer,
} from './careerForm';

/**
 * Starts and ends in the same month, so its passing also proves that an equal start and end is
 * allowed: year * 12 + month gives 24256 on both sides.
 */
const complete: LessonCareer = {
  careerType: 'lesson',
  startYear: 2021,
  startMonth: 4,
  endYear: 2021,
  endMonth: 4,
  gender: 'F',
  lessonGrade: { id: 5, name: '고1' },
  lessonGradeDepartment: { id: 2, name: '이과' },
  subject: { id: '201', name: '수학' },
  studyGrade: 'middle',
  ment: '두 등급 올랐어요.',
};
/**
 * Has no last month and no student fields; the year 0 excuses the first and the type extra the
 * second.
 */
const extra: LessonCareer = {
  careerType: 'extra',
  startYear: 2022,
  startMonth: 1,
  endYear: 0,
  title: '교육봉사',
  ment: '매주 토요일',
};

// A row holds the name of the test, the career and the expected message, where undefined means
// that nothing is missing. The extra career without a name lacks its text as well, which shows
// that the earlier message wins.
test.each<[string, LessonCareer, string | undefined]>([
  ['a lesson of one month', complete, undefined],
  ['no first month', { ...complete, startMonth: undefined }, '시작일을 입력해 주세요.'],
  ['no last year', { ...complete, endYear: undefined }, '종료일을 입력해 주세요.'],
  ['no last month', { ...complete, endMonth: undefined }, '종료일을 입력해 주세요.'],
  ['an earlier month', { ...complete, endMonth: 3 }, '종료일은 시작일보다 빠를 수 없습니다.'],
  [
    'an earlier year',
    { ...complete, startYear: 2022, startMonth: 1, endMonth: 12 },
    '종료일은 시작일보다 빠를 수 없습니다.',
  ],
  ['a lesson that goes on', { ...complete, endYear: 0, endMonth: undefined }, undefined],
  ['no gender', { ...complete, gender: undefined }, '성별을 선택해 주세요.'],
  ['no grade', { ...complete, lessonGrade: undefined }, '학년을 선택해 주세요.'],
  [
    '고1 without a track',
    { ...complete, lessonGradeDepartment: undefined },
    '계열을 선택해 주세요.',
  ],
  [
    '중2 without a track',
    { ...complete, lessonGrade: { id: 7, name: '중2' }, lessonGradeDepartment: undefined },
    undefined,
  ],
  ['no subject', { ...complete, subject: undefined }, '과목을 선택해 주세요.'],
  ['no standing', { ...complete, studyGrade: undefined }, '학생 성적을 선택해 주세요.'],
  ['no text', { ...complete, ment: '' }, '내용 및 성과를 입력해 주세요.'],
  ['another career', extra, undefined],
  [
    'another career without a name',
    { ...extra, title: '', ment: '' },
    '경력 이름을 입력해 주세요.',
  ],
  ['a career of no known type', { ...extra, careerType: 'etc', title: undefined }, undefined],
])('%s', (_, career, message) => {
  expect(checkCareer(career).systemMessage).toBe(message);
});

test('the server gets ids for what it names', () => {
  expect(writtenCareer({ ...complete, id: 9 })).toMatchObject({
    lessonGradeId: 5,
    lessonGradeDepartmentId: 2,
    subjectId: '201',
    endYear: 2021,
  });
  // The career's own id stays out of the written facts, as useSendCareer sends it beside them.
  expect(writtenCareer({ ...complete, id: 9 })).not.toHaveProperty('id');
});

const student: MatchingCareerForm = { gender: 'M', lessonGrade: { id: 5, name: '고1' } };
// The flags are hasTracks and the expected isSuccess: the same student passes without tracks and
// fails with them until one is set.
test.each<[MatchingCareerForm, boolean, boolean]>([
  [student, false, true],
  [student, true, false],
  [{ ...student, lessonGradeDepartment: { id: 1, name: '문과' } }, true, true],
  [{ ...student, gender: undefined }, false, false],
  [{ gender: 'F' }, false, false],
])('of %j (with tracks: %s) the student is known: %s', (career, hasTracks, isSuccess) => {
  expect(checkMatchingCareer(career, hasTracks).isSuccess).toBe(isSuccess);
});
