/*
 * Describes the two directions of a review as data, and turns that data into first values, a check
 * for best scores and the body to save. The helpers walk the `scores` of the kind, so a field
 * listed there is filled, checked and sent without further code. On saving, a listed score that is
 * missing becomes 0.
 */
import type { LessonReview } from '@/records/review';
import type { Id } from '@/utils/ids';

type ScoreField =
  'expertiseScore' | 'teachingAbilityScore' | 'preparationScore' | 'onTimeScore' | 'score';

export const BEST = 10;

/** What a review of one side asks for. */
export interface ReviewKind {
  /**
   * The form shows the score fields in this order.
   */
  scores: readonly (readonly [label: string, field: ScoreField])[];
  labelWidth: number;
  /** "선생님" or "학생/학부모님". */
  counterpart: string;
  placeholder: string;
}

export const tutorReview: ReviewKind = {
  scores: [
    ['전문성', 'expertiseScore'],
    ['강의력', 'teachingAbilityScore'],
    ['준비성', 'preparationScore'],
    ['시간준수', 'onTimeScore'],
  ],
  labelWidth: 60,
  counterpart: '선생님과',
  placeholder: '선생님에 대해 남기고 싶은 후기를 작성해주세요.',
};

export const requesterReview: ReviewKind = {
  scores: [['별점', 'score']],
  labelWidth: 52,
  counterpart: '학생/학부모님과',
  placeholder: '학생/학부모님에 대해 남기고 싶은 후기를 작성해주세요.',
};

/**
 * An existing review is returned as the same object, not a copy. A new one for `requesterReview`
 * is `{ score: 10 }`.
 */
export const firstForm = ({ scores }: ReviewKind, review?: LessonReview): LessonReview =>
  review ?? Object.fromEntries(scores.map(([, field]) => [field, BEST]));

export const hasBestScores = ({ scores }: ReviewKind, form: LessonReview) =>
  scores.every(([, field]) => form[field] === BEST);

interface Ids {
  offerId?: Id;
  classId?: Id;
  userId: Id;
}

/** The server knows the review by the deal and its writer. */
export const toSavedReview = (
  { scores }: ReviewKind,
  { comment, images, ...form }: LessonReview,
  { offerId, classId, userId }: Ids,
): LessonReview => ({
  offerId,
  classId,
  userId,
  comment,
  ...Object.fromEntries(scores.map(([, field]) => [field, form[field] ?? 0])),
  images,
});
