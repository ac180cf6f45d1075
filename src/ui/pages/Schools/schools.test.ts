/*
 * Checks the plain functions behind the school pages without rendering anything: the order of
 * school search results, and the shape of a picker result for each mode. The last check sends a
 * result through `choiceOf` and back, so that the two conversions stay in step.
 */
import type { School } from '@/records/codes';

import { searchSchools } from './search/searchSchools';
import { choiceOf, lastStepOf, resultOf } from './university/choice';

/**
 * Without a short name the address has no state, so the name is shown without a prefix.
 */
const school = (id: number, name: string, shortName?: string) =>
  ({ id, name, orderSeq: id, address: shortName ? { state: { shortName } } : {} }) as School;

test('schools come by how early the keyword stands in the name as shown', () => {
  const schools = [
    school(1, '한강고등학교', '서울'),
    school(2, '새한강고등학교'),
    school(3, '한강고등학교'),
    school(4, 'KOREA고등학교'),
  ];
  // The keyword stands at 0 in school 3, at 1 in school 2 and at 5 in school 1, where the prefix
  // "[서울] " takes up the first five places.
  expect(searchSchools(schools, '한강')).toEqual([
    { id: 3, name: '한강고등학교' },
    { id: 2, name: '새한강고등학교' },
    { id: 1, name: '[서울] 한강고등학교' },
  ]);
  // The search ignores case but the place is looked up with case, so this match has no place and
  // comes from the group at the end.
  expect(searchSchools(schools, 'korea')).toEqual([{ id: 4, name: 'KOREA고등학교' }]);
});

test('the result holds the whole campus only where the picker ends with it', () => {
  const campus = { id: 2, name: '서울', department: { id: 3, name: '수학과' }, departments: [] };
  const choice = {
    university: { id: 1, name: '벨모대학교', campus, campuses: [] },
    universityGrade: { id: 24, name: '24학번' },
    attendingState: 'rest' as const,
  };
  expect(resultOf(choice, undefined)).toEqual({
    university: { id: 1, name: '벨모대학교' },
    universityCampus: { id: 2, name: '서울' },
    universityDepartment: { id: 3, name: '수학과' },
    universityGrade: { id: 24, name: '24학번' },
    attendingState: 'rest',
  });
  // The very same object is expected, with its department and its list of departments, while the
  // other modes cut it down to id and name.
  expect(resultOf(choice, 'to_campus').universityCampus).toBe(campus);
  expect([lastStepOf('to_campus'), lastStepOf('to_department'), lastStepOf(undefined)]).toEqual([
    1, 2, 4,
  ]);
  // What a caller keeps of a result opens the picker again.
  expect(resultOf(choiceOf(resultOf(choice, undefined)), undefined)).toEqual(
    resultOf(choice, undefined),
  );
});
