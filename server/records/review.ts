/*
 * The stored form of a review, which names its offer by id.
 */
import type { LessonReview } from '@/records/review';

export interface StoredReview extends Omit<LessonReview, 'offer' | 'class_'> {
  id: number;
  offerId: number;
  userId: string;
  createdAt: string;
}
