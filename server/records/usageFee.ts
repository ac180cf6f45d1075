import type { LessonMatching } from '@/records/matching';

type Deal = Pick<LessonMatching, 'lessonFee' | 'lessonType'>;

export const usageFeeRate = ({ lessonType }: Deal) => (lessonType === 'normal' ? 0.25 : 0.15);

/** The service keeps a share of the first paid period. */
export const usageFeeOf = ({ seq = 1, lessonFee = 0, ...deal }: Deal & { seq?: number }) =>
  seq > 1 ? 0 : Math.round(lessonFee * usageFeeRate(deal));

/** What a deal is worth to the tutor, beside the fee. */
export const gainsOf = (usageFee: number) => ({
  giftLevel: String(usageFee),
  giftRank: String(usageFee / 1000),
  learningContentCash: Math.round(usageFee * 0.05),
});
