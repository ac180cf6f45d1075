import type {
  LessonRequest,
  LessonRequestExtraProfile,
  RequestRequirementState,
} from '@/records/request';
import type { LessonReview } from '@/records/review';
import type { Id } from '@/utils/ids';

export interface MyLessonRequestListParams {
  /** Opens this request above the list. */
  requestId?: Id;
  /** Opens the form of a new request above the list. */
  isOpenRequestForm?: boolean;
  /** Preset in that form. */
  requirementState?: RequestRequirementState;
  toastMessage?: string;
}

export interface LessonRequestFormParams {
  /** With an id the request to edit, without one the fields with which a new request starts. */
  lessonRequest?: Partial<LessonRequest>;
}

export interface LessonRequestDetailParams {
  /** Only the id is needed. */
  lessonRequest: LessonRequest;
  /** Just posted: the owner is invited to tell more. */
  isCreated?: boolean;
  /** Just saved. */
  isModified?: boolean;
  /** Drops a member whom the viewer has blocked from the list that led here. */
  removeUser?: (userId: string, nickname: string) => void;
  /** The review to bring into view. */
  reviewID?: Id;
  onReviewChanged?: (review: LessonReview) => void;
  title?: string;
}

export interface LessonRequestDetailFormParams {
  requestId: Id;
  lessonGradeId: number;
  extraProfile: LessonRequestExtraProfile;
  /** Runs after a save, once the page has gone. */
  onComplete?: (isDone: boolean) => void;
}

export interface DetailProfileParams {
  requestId: Id;
  lessonGradeId: number;
}

export interface RequirementStateParams {
  fromWhere: 'main' | 'login' | 'loginByPhone';
}
