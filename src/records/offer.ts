import type { EscrowClass, EscrowTransaction } from './escrow';
import type { Id } from './id';
import type { LessonMatching, MatchingState } from './matching';
import type { LessonPaymentMethod, LessonRequest, NamedSubject } from './request';
import type { LessonReview } from './review';
import type { LessonTutor } from './tutor';

/** Joins one lesson request and one tutor. */
export interface LessonOffer {
  id: Id;
  request?: LessonRequest;
  requestId?: Id;
  tutor?: LessonTutor;
  tutorId?: Id;
  subjects?: NamedSubject[];
  paymentMethod?: LessonPaymentMethod;
  chatRoomId?: Id;
  isChatDeleted?: boolean;
  isOffering?: boolean;
  isConfirmed?: boolean;
  tuteeSentAt?: string;
  canResendOffer?: boolean;
  haveChatWithMe?: boolean;
  /** Absent while the tutor has not answered, false once refused. */
  isEscrowAgreed?: boolean;
  showProgressPopup?: boolean;
  matching?: LessonMatching;
  matchingState?: MatchingState;
  classes?: EscrowClass[];
  transactions?: EscrowTransaction[];
  canceledTransactions?: EscrowTransaction[];
  review?: LessonReview;
  otherReview?: LessonReview;
  doneMyReview?: boolean;
}

/** A tutor's proposal or a student's or parent's consultation request. */
export interface LessonOfferSubmission {
  userId: Id;
  requestId: Id;
  subjectIds: Id[];
  comment?: string;
  paymentMethod?: LessonPaymentMethod;
  tutorId?: Id;
}

/** A text that a tutor has sent with an offer. */
export interface SavedOfferText {
  /** That of the offer. */
  id: Id;
  comment?: string;
  /** Set once the tutor has kept the text for later. */
  bookmarkTitle?: string;
  createdAt?: string;
}
