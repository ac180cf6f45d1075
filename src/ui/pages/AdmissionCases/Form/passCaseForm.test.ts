/*
 * Checks the rules of the case form without any screen: which fields must be filled before
 * sending, and which campus supplies the departments to choose from.
 */
import type { University, UniversityDepartment } from '@/records/codes';

import { departmentsOf, isComplete, type PassCaseForm, startForm } from './passCaseForm';

const departments = (name: string) => [{ id: 5, name }] as UniversityDepartment[];
const universities = [
  { id: 127, campuses: [{ id: 150, departments: departments('경영학과') }] },
] as University[];

const named = { id: 1, name: '하나' };
/**
 * A complete form at its barest: spec is empty because it is optional, and the single space in
 * score passes, as isComplete tests only for a non-empty string.
 */
const whole: PassCaseForm = {
  university: named,
  department: named,
  grade: named,
  passCategory: named,
  passType: named,
  highschoolType: '일반고',
  score: ' ',
  passResult: '합격',
  spec: '',
};

// Each row changes one field of the complete form, so a failure points to that field alone.
test.each<[string, Partial<PassCaseForm>, boolean]>([
  ['without more than the form asks for', {}, true],
  ['without a department', { department: undefined }, false],
  ['without a year of entry', { grade: undefined }, false],
  ['without the kind of admission', { passType: undefined }, false],
  ['without a result', { passResult: '' }, false],
])('a case %s can be sent: %#', (_, changes, canBeSent) => {
  expect(isComplete({ ...whole, ...changes })).toBe(canBeSent);
});

test('the departments are those of the picked campus, or else of the one opened for', () => {
  // deptId 0 stands for no department: Number(0) is falsy, so nothing is preset.
  const opened = startForm({ univId: '127', univName: '서울대학교', deptId: 0 });
  expect(opened).toMatchObject({ university: { name: '서울대학교' }, department: undefined });
  // The ids come as strings here and as numbers in the codes, and must still match.
  expect(departmentsOf(opened, '150', universities)).toEqual(departments('경영학과'));
  expect(departmentsOf(opened, 151, universities)).toBeUndefined();
  // The picked list wins, even though campus 150 has one of its own.
  const picked = { ...opened, university: named, departments: departments('물리학과') };
  expect(departmentsOf(picked, 150, universities)).toEqual(departments('물리학과'));
});
