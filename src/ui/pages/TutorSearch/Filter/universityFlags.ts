/*
 * Lists the three yes-or-no marks of the university filter and flips one of them. toggleFlag walks
 * the list, so a flag that was absent comes out as false: pressing onlyGraduated on an empty
 * filter gives true, false, false.
 */
import type { UniversityFilter } from '../params';

type Flag = 'onlyGraduated' | 'onlyEducationRelated' | 'onlyMedicalSchool';

/**
 * excludedBy is information for users of the list; toggleFlag does not read it.
 */
export const flags: { flag: Flag; name: string; excludedBy?: Flag }[] = [
  { flag: 'onlyGraduated', name: '대학졸업 완료 선생님만' },
  {
    flag: 'onlyEducationRelated',
    name: '교대, 사범대 선생님만',
    excludedBy: 'onlyMedicalSchool',
  },
  { flag: 'onlyMedicalSchool', name: '의대 선생님만', excludedBy: 'onlyEducationRelated' },
];

/** Once one was pressed, each of the three says yes or no. */
export const toggleFlag = (filter: UniversityFilter, pressed: Flag): UniversityFilter => ({
  ...filter,
  ...Object.fromEntries(
    flags.map(({ flag }) => [flag, flag === pressed ? !filter[flag] : !!filter[flag]]),
  ),
});
