import type { PassCaseWriteBody } from '@/records/passCase';

/** How a tutor was admitted to a department. */
export interface StoredPassCase extends Pick<
  PassCaseWriteBody,
  'highschoolType' | 'score' | 'passResult' | 'spec'
> {
  id: number;
  userId: string;
  departmentId: number;
  univGradeId: number;
  passCategoryId: number;
  passTypeId: number;
}

export const MOST_CASES = 10;
export const POINTS_FOR_CASE = 5;
