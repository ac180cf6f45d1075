/*
 * Shapes for feedback on lessons: a review holds its scores and at most one nested reply, which
 * can point back through `reviewId`. Reviews and offers refer to each other, which type-only
 * imports allow because they vanish at run time.
 */
import type { Id } from './id';
import type { Member } from './member';
import type { LessonOffer } from './offer';
import type { Picture, UserRole } from './user';

/** Why a review or a reply is withheld. */
export type ReviewHiddenType = 'temp_delete' | 'temp_hidden' | 'real_delete';
export type ReputationType = 'consulting_and_demo' | 'class_and_finish';

export interface LessonReview {
  id?: Id;
  offerId?: Id;
  classId?: Id;
  class_?: { id: Id };
  userId?: Id;
  comment?: string;
  /** The scores run from 0 to 10. */
  expertiseScore?: number;
  teachingAbilityScore?: number;
  preparationScore?: number;
  onTimeScore?: number;
  score?: number;
  images?: Picture[];
  createdAt?: string;
  hiddenType?: ReviewHiddenType;
  reply?: LessonReviewReply;
  offer?: LessonOffer;
}

export interface LessonReviewReply {
  id?: Id;
  reviewId?: Id;
  userId?: Id;
  comment?: string;
  images?: Picture[];
  user?: Member;
  createdAt?: string;
  hiddenType?: ReviewHiddenType;
}

/**
 * Unlike a review, this must name both sides, its type and a comment; it carries no score.
 */
export interface LessonReputation {
  userId: Id;
  targetUserId: Id;
  targetUserRole?: UserRole;
  type: ReputationType;
  comment: string;
  images?: Picture[];
}
