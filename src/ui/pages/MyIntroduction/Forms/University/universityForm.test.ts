/*
 * Checks the functions behind the university forms: the first missing field, what a newly picked
 * university keeps, how a typed in one is merged, and which departments are on offer. The samples
 * use different ids for university, campus and department, so a mix-up between them shows.
 */
import type { University } from '@/records/codes';

import {
  checkUniversity,
  departmentsOf,
  pickedUniversity,
  type UniversityForm,
  withDepartment,
  withRegistered,
} from './universityForm';

const department = { id: 3, name: '수학과' };
const campus = { id: 2, name: '서울', department };
const university = { id: 1, name: '벨모대학교', campus };
const universityGrade = { id: 24, name: '24학번' };

test.each<[UniversityForm, string | undefined]>([
  [{}, '대학명을 입력해주세요'],
  [{ university: { id: 1, name: '벨모대학교' } }, '학과를 입력해주세요'],
  [{ university }, '학번을 입력해주세요'],
  [{ university, universityGrade }, '학적상태를 입력해주세요'],
  [{ university, universityGrade, attendingState: 'rest' }, undefined],
])('%j asks for %s', (form, message) => {
  expect(checkUniversity(form).systemMessage).toBe(message);
});

test('another university drops the department, but one typed in keeps its own', () => {
  // This campus names no chosen department, so the result has none, although the university passed
  // beside it still carries one.
  const listed = { id: 5, name: '본교', departments: [] };
  expect(pickedUniversity({ university, universityCampus: listed })).toEqual({
    id: 1,
    name: '벨모대학교',
    campus: listed,
  });
  expect(pickedUniversity({ university, universityCampus: campus })).toEqual(university);
  expect(pickedUniversity({})).toBeUndefined();
});

test('a department typed in stays with the university, and with what was typed before it', () => {
  const typed = {
    id: 900,
    name: '새 대학',
    campus: { id: 901, name: '새 캠퍼스', department: { id: 902, name: '새 학과' } },
  };
  // Both held ids are set, so university 1 and campus 2 stay and only department 902 comes in.
  expect(withRegistered(university, typed)).toEqual(
    withDepartment(university, typed.campus.department),
  );
  // Without a held campus the typed university wins as a whole: id 900 replaces id 1.
  expect(withRegistered({ id: 1, name: '벨모대학교' }, typed)).toEqual(typed);
  expect(withRegistered(undefined, typed)).toEqual(typed);
});

test('the departments are those of the campus, also for ids of another kind', () => {
  const lists = [{ id: 1, campuses: [{ id: 2, departments: [department] }] }] as University[];
  // The ids '1' and '2' as strings match the numbers 1 and 2 in the lists.
  expect(departmentsOf(lists, { id: '1', campus: { id: '2' } })).toEqual([department]);
  expect(departmentsOf(lists, { id: 1, campus: { id: 9 } })).toEqual([]);
  expect(departmentsOf(lists, undefined)).toEqual([]);
});
