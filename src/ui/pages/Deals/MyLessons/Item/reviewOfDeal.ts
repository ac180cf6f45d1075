import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import { reviewStep } from '@/rules/review';

export const isGone = (counterpart: Partial<Member>) =>
  !!(counterpart.deletedAt || counterpart.isBlack);

/** Students and parents first write their own review, as long as they can. */
export function otherReviewOf(
  deal: LessonMatching,
  counterpart: Partial<Member>,
  isTutor: boolean,
): 'none' | 'open' | 'closed' {
  const { review, otherReview } = deal.offer ?? {};
  if (!otherReview) return 'none';
  const canStillWrite = !isGone(counterpart) && !!reviewStep([deal], isTutor);
  return isTutor || review || !canStillWrite ? 'open' : 'closed';
}
