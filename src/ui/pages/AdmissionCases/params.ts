import type { UniversityDepartment } from '@/records/codes';
import type { Id } from '@/utils/ids';

export interface PassCaseExampleParams {
  univName?: string;
  univId?: Id;
  campusId?: Id;
  univDept?: string;
  deptId?: Id;
  isBookMark?: boolean;
}

export interface PassCaseWriteParams {
  /** Where the tutor was admitted, as far as the opener knows. */
  univName?: string;
  univId?: Id;
  campusId?: Id;
  deptName?: string;
  deptId?: Id;
  /** Told true once the case is stored. */
  onComplete: (isWritten: boolean) => void;
}

export interface SearchUnivGradeParams {
  onComplete: (grade: { code: number; name: string }) => void;
}

export interface SearchUnivDeptParams {
  departList?: readonly UniversityDepartment[];
  onComplete: (department: UniversityDepartment) => void;
}
