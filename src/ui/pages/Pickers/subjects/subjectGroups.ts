import type { Subject, SubjectGroup } from '@/records/codes';
import type { SelectorItem } from '@/records/selection';
import { sameId } from '@/utils/ids';

import type { SubjectsParams } from '../params';

export type SubjectChoice = SelectorItem<string, Subject>;

/** The band of school years in which a grade lies; grown-ups, and whoever names none, are in 1. */
export function gradeGroupOf(lessonGradeId = 0): number {
  if (lessonGradeId === 15) return 5;
  if (lessonGradeId < 2 || lessonGradeId > 14) return 1;
  if (lessonGradeId <= 5) return 2;
  return lessonGradeId <= 8 ? 3 : 4;
}

type Audience = Pick<SubjectsParams, 'userRole' | 'lessonGradeId' | 'excludeSubjectGroupNames'>;

/** The groups for a role or for the school years of a grade. A group without a mark is for all. */
export function groupsFor(
  groups: readonly SubjectGroup[],
  { userRole, lessonGradeId, excludeSubjectGroupNames = [] }: Audience,
): SubjectGroup[] {
  const gradeGroup = gradeGroupOf(lessonGradeId);
  return groups.filter((group) => {
    if (excludeSubjectGroupNames.includes(group.name)) return false;
    const isForRole =
      !group.userRole ||
      (group.userRole === userRole && (group.lessonGradeId || 0) === (lessonGradeId || 0));
    return (
      isForRole || group.lessonGradeGroupId === undefined || group.lessonGradeGroupId === gradeGroup
    );
  });
}

export const choiceOf = (subject: Subject): SubjectChoice => ({
  code: subject.id,
  name: subject.name,
  data: subject,
});

/** Each subject of the groups whose name holds the keyword, whatever its case. */
export function searchSubjects(groups: readonly SubjectGroup[], keyword: string): SubjectChoice[] {
  const wanted = keyword.toLowerCase();
  const found = new Map<string, SubjectChoice>();
  for (const { subjects } of groups) {
    for (const subject of subjects ?? []) {
      if (!found.has(subject.id) && subject.name.toLowerCase().includes(wanted))
        found.set(subject.id, choiceOf(subject));
    }
  }
  return [...found.values()];
}

export const isChosen = (chosen: readonly SubjectChoice[], code?: string) =>
  chosen.some((choice) => sameId(choice.code, code));

export const without = (chosen: readonly SubjectChoice[], code?: string) =>
  chosen.filter((choice) => !sameId(choice.code, code));
