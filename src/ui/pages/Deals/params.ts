import type { LessonMatching, LessonType, MatchingState, ProgressAnswer } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';
import type { SelectorItem } from '@/records/selection';
import type { Id } from '@/utils/ids';

import type { InicisPaymentResult, Payment } from './Payment/paymentForm';

export interface TutorRegistrationParams {
  offer: LessonOffer;
  /** As the page that opens the registration knows it. */
  matching?: LessonMatching;
  /** Where the registration goes on by itself when missing. */
  initialStep?: number;
  /** A trial goes on as regular lessons. */
  isChangeToNormal?: boolean;
  /** Told after each save, and of a deal that turns out to be complete. */
  onComplete?: (matching: LessonMatching) => void;
}

export interface LessonTypeParams {
  lessonTypes: readonly LessonType[];
  selectedType?: LessonType;
  onComplete: (item: SelectorItem<LessonType>) => void;
}

export interface InicisPaymentParams extends Payment {
  onComplete: (result: InicisPaymentResult) => void;
}

export interface CheckingPaymentParams {
  /** Told once the deposit has arrived. */
  onComplete: (matching: LessonMatching) => void;
  /** Closes the registration beneath. */
  onClose: () => void;
}

export interface TutorDealParams {
  offer: LessonOffer;
  /** Shows the trial from which the offer's lessons went on. */
  isChangeToNormal?: boolean;
  /** Told once the lessons after a trial are being registered. */
  onChanged?: (offer: LessonOffer) => void;
}

export interface ReceivedDealParams {
  /** Who has registered the deal. */
  user?: Partial<Member>;
  request?: LessonRequest;
  offer: LessonOffer;
  matching: LessonMatching;
  onComplete?: (isConfirmed: boolean) => void;
  /** The tutor says that there is no such deal. */
  onCancel?: () => void;
}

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
  offer: LessonOffer;
  /** What is known of the deal. The words over the form follow it. */
  matching: LessonMatching;
  /** The lessons that follow a trial. */
  isChangeToNormal?: boolean;
  /** Told once it is saved, when the form has gone. */
  onComplete?: (matching: LessonMatching, matchingState: MatchingState) => void;
}

export interface DecisionParams {
  offer: LessonOffer;
  /** Shows the lessons that follow a trial, instead of the offer's own deal. */
  changedNormalKey?: Id;
  isChangeToNormal?: boolean;
  /** Told each change, and that the decision was taken back. */
  onChange?: (matching: LessonMatching, matchingState: MatchingState) => void;
}

export interface RegisteredDealParams {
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
