import type { EscrowClass } from '@/records/escrow';
import type { Member } from '@/records/member';
import type { LessonReview, LessonReviewReply, ReputationType } from '@/records/review';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

export interface ReviewFormParams {
  offerId?: Id;
  /** Of lessons that are paid safely. */
  classId?: Id;
  targetUser?: Member;
  /** The one to change. */
  review?: LessonReview;
  /** Runs once the form is closed and the review known everywhere. */
  onSave?: (review: LessonReview) => void;
}

export interface ReputationFormParams {
  targetUser?: Member;
  targetUserRole?: UserRole;
  type: ReputationType;
}

export interface ReviewReplyFormParams {
  reviewId: Id;
  /** The one to change. */
  reviewReply?: LessonReviewReply;
  onSave?: (reply: LessonReviewReply) => void;
}

export interface ReviewGuideParams {
  /** Runs once the device has noted that the guide was read. */
  onPressConfirm?: () => void;
  buttonName?: string;
  buttonColor?: string;
  buttonTextColor?: string;
}

export interface ReviewRateParams {
  reviewPercent?: number;
}

export interface LongTermGradeParams {
  /** The viewer is the tutor whose grade it is. */
  isMyGrade?: boolean;
}

export interface SelectLessonClassParams {
  classes?: readonly EscrowClass[];
  title?: string;
  description?: string;
  buttonName?: string;
  /** Leaves out that the consultation is under way. */
  fromTutorDetail?: boolean;
  /** Leaves out what every class of one room has in common. */
  fromChat?: boolean;
  onComplete?: (entry: EscrowClass & { itemId?: Id }) => void;
}
