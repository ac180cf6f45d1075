import type { SubjectGroup } from '@/records/codes';

/** The categories of subjects, without the groups that repeat them for a role or a grade. */
export const categoriesOf = (groups: readonly SubjectGroup[]) =>
  groups.filter(
    ({ userRole, lessonGradeId, name }) => !userRole && !lessonGradeId && name !== '주요과목',
  );
