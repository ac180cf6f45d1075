import type { LessonMatching, MatchingState, ProgressAnswer } from '@/records/matching';
import type { LessonOffer } from '@/records/offer';
import type { Id } from '@/utils/ids';

export interface ProgressAnswerParams {
  /** Chosen when the sheet opens. */
  initialValue?: ProgressAnswer;
  /** With the reason why there will be no lessons, where the sheet has asked for it. */
  onComplete: (answerCode: ProgressAnswer, reason?: string) => void;
}

export interface NoDealReasonParams {
  onComplete: (reason: string) => void;
}

export interface DecisionFormParams {
  userId: Id;
  offer: LessonOffer;
  /** What is known of the deal. The words over the form follow it. */
  matching: LessonMatching;
  /** The lessons that follow a trial. */
  isChangeToNormal?: boolean;
  /** Told once it is saved, when the form has gone. */
  onComplete?: (matching: LessonMatching, matchingState: MatchingState) => void;
}

export interface DecisionParams {
  userId: Id;
  offer: LessonOffer;
  /** Shows the lessons that follow a trial, instead of the offer's own deal. */
  changedNormalKey?: Id;
  isChangeToNormal?: boolean;
  /** Told each change, and that the decision was taken back. */
  onChange?: (matching: LessonMatching, matchingState: MatchingState) => void;
}

export interface RegisteredDealParams {
  userId: Id;
  offer: LessonOffer;
  /** Shows the trial from which the offer's deal went on. */
  isChangeToNormal?: boolean;
  /** Told when a review was written, or the lessons after a trial were registered. */
  onChange?: (offer: LessonOffer) => void;
}

export interface MyLessonListParams {
  landing?: MyLessonsLanding;
}

export interface MyLessonsLanding {
  mainTab?: 'escrow' | 'direct';
  /** Of the lessons under safe payment. */
  subTab?: 'in_progress' | 'wait_payment' | 'finished';
  /** Shows the lessons with this member alone. */
  targetUserId?: Id;
  /** The parent has just paid. */
  isCompletePayment?: boolean;
}
