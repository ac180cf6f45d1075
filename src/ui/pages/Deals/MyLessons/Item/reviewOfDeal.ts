import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import {
  checkReviewModifyAvailable,
  checkShowMatchingReviewButton,
  isWithin90Days,
} from '@/rules/review';

const isGone = (counterpart: Partial<Member>) => !!(counterpart.deletedAt || counterpart.isBlack);

/** The words on the button to the member's own review; without any the button stays away. */
export function reviewTitleOf(
  deal: LessonMatching,
  counterpart: Partial<Member>,
): '후기 남기기' | '후기 수정' | undefined {
  if (isGone(counterpart) || !checkShowMatchingReviewButton(deal)) return undefined;
  const review = deal.offer?.review;
  if (!review) return '후기 남기기';
  return isWithin90Days(review.createdAt) ? '후기 수정' : undefined;
}

/** Whether the member may write now; a review that is withheld says so first. */
export function canReview({ offer, canWriteReview }: LessonMatching): 'yes' | 'hidden' | 'wait' {
  if (offer?.review?.hiddenType) return 'hidden';
  return checkReviewModifyAvailable(offer?.review) || canWriteReview ? 'yes' : 'wait';
}

/** Students and parents first write their own review, as long as they can. */
export function otherReviewOf(
  deal: LessonMatching,
  counterpart: Partial<Member>,
  isTutor: boolean,
): 'none' | 'open' | 'closed' {
  const { review, otherReview } = deal.offer ?? {};
  if (!otherReview) return 'none';
  const canStillWrite = !isGone(counterpart) && checkShowMatchingReviewButton(deal);
  return isTutor || review || !canStillWrite ? 'open' : 'closed';
}
