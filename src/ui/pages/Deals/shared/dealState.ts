import type { LessonMatching } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';

/** The step of the tutor's registration, from 0, at which an unfinished one goes on. */
export function getMatchingStep(matching: LessonMatching | undefined): 0 | 1 | 2 | 3 | 4 {
  if (!matching?.firstLessonDate || !matching.lessonType) return 0;
  if (!matching.subjectIds?.length && !matching.subjects?.length) return 1;
  if (!matching.lessonFee) return 2;
  if (matching.images?.length === 0 || !matching.vbankName) return 3;
  return 4;
}

/** One side has told of a deal, and the tutor says that there is none. */
export const isDenied = (
  { completedAt }: LessonMatching,
  offer: Pick<LessonOffer, 'matchingState'> | undefined,
): boolean => !completedAt && offer?.matchingState === 'matching_not';

/** The first day whose lessons earn the student or parent something back. */
const PAYBACK_START = [2024, 0, 17] as const;

/** The lesson's day counts from midnight UTC: in Korea the first day itself is in time. */
export const earnsPayback = ({ firstLessonDate }: LessonMatching): boolean =>
  Date.parse(firstLessonDate ?? '') > new Date(...PAYBACK_START).getTime();
