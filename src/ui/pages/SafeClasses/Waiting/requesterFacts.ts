import type { LessonRequest } from '@/records/request';

const ROOM = 27;

/** Who asks for lessons, at which grade and where; a long name leaves no room for the region. */
export function requesterFacts(
  nickname: string,
  { lessonGrade, address }: Partial<LessonRequest> = {},
): string[] {
  const grade = lessonGrade?.name ?? '';
  const region = address?.state?.shortName ?? '';
  const isLong = nickname.length + grade.length + region.length > ROOM;
  return [nickname, grade, isLong ? '...' : region];
}
