import type { LessonOffer } from '@/records/offer';
import { checkReviewModifyAvailable } from '@/rules/review';

export const reviewTitle = ({ paymentMethod, matching }: Partial<LessonOffer>) =>
  paymentMethod !== 'escrow' && matching?.review ? '후기 수정' : '후기 남기기';

export type ReviewStep = 'write' | 'guide' | 'tooEarly';

/** What a press on the review button leads to. Under safe payment the form itself decides. */
export function reviewStep({ paymentMethod, matching }: Partial<LessonOffer>): ReviewStep {
  if (paymentMethod === 'escrow') return 'write';
  if (checkReviewModifyAvailable(matching?.review) || matching?.canWriteReview) return 'guide';
  return 'tooEarly';
}
