import type { LessonRequest } from '@/records/request';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

export const subjectLine = ({ subjects }: LessonRequest) =>
  Parser.convertSubjectToString(subjects, { size: 3 });

/** What the grey tags of a card say, in their order; missing facts are left out. */
export function tagsOf({
  lessonGrade,
  lessonGradeDepartment,
  gender,
  address,
}: LessonRequest): string[] {
  const { state, city } = address ?? {};
  return [
    lessonGrade?.name,
    lessonGradeDepartment?.name,
    GetGender(gender),
    state?.shortName && [state.shortName, city?.name].filter(Boolean).join(' '),
  ].filter((tag) => !!tag) as string[];
}
