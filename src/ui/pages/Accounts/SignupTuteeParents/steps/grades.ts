import type { LessonGrade } from '@/records/codes';
import type { UserRole } from '@/records/user';

/** Students younger than this must sign up through their parents. */
const YOUNGEST_STUDENT = 8;

/** Parents find the youngest grade first; students the oldest, without those under 14. */
export const gradesFor = (grades: readonly LessonGrade[], userRole?: UserRole): LessonGrade[] =>
  userRole === 'parent'
    ? grades.toSorted((a, b) => b.orderSeq - a.orderSeq)
    : grades
        .filter(
          ({ onlyParent, orderSeq }) => !onlyParent && orderSeq && orderSeq < YOUNGEST_STUDENT,
        )
        .toSorted((a, b) => a.orderSeq - b.orderSeq);
