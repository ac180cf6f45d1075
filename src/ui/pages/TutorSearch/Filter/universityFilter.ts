import type { UniversityFilter } from '../params';

type Flag = 'onlyGraduated' | 'onlyEducationRelated' | 'onlyMedicalSchool';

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

/**
 * All seven members, also those without a value: each takes the place of what was chosen before.
 */
export const toUniversityFilter = ({
  university,
  ...filter
}: UniversityFilter): UniversityFilter => ({
  university: university && {
    id: university.id,
    name: university.name,
    campus: university.campus,
    campuses: university.campuses,
  },
  universityMajor: filter.universityMajor,
  passcaseCategory: filter.passcaseCategory,
  passcaseType: filter.passcaseType,
  onlyEducationRelated: filter.onlyEducationRelated,
  onlyGraduated: filter.onlyGraduated,
  onlyMedicalSchool: filter.onlyMedicalSchool,
});
