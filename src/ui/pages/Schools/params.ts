import type { UniversityDepartment } from '@/records/codes';

import type {
  ChosenUniversity,
  KnownUniversity,
  SelectUniversityResult,
  UniversitySeed,
} from './university/choice';

export interface School {
  /** 0 for a school that is in no list. */
  id: number;
  name: string;
}

export interface SearchSchoolParams {
  /** "highschool", or else the middle schools. */
  type: 'highschool' | 'middleschool';
  /** Offers to go on with a school that is in no list. */
  needNotInList?: boolean;
  onComplete: (school: School) => void;
}

export interface SelectUniversityParams {
  /** What the lists lack can be typed in. */
  canRegister?: boolean;
  /** Ends after that step; without it the year of entry and the enrolment are asked, too. */
  searchMode?: 'to_campus' | 'to_department';
  initialValue?: UniversitySeed;
  onComplete: (result: SelectUniversityResult) => void;
}

export interface SelectUniversityDepartmentParams {
  departments: UniversityDepartment[];
  onSelected: (department: UniversityDepartment) => void;
  /** Offers to go on with a department that the list lacks. The page stays until it is closed. */
  onRegisterPress?: (close: () => void) => void;
}

export interface RegisterUniversityParams {
  /** What is known already, so that only the rest is asked. */
  initialUniversity?: KnownUniversity;
  onComplete: (university: ChosenUniversity) => void;
}
