import type { EscrowClass } from './escrow';
import type { Id } from './id';
import type { LessonOffer } from './offer';
import type { LessonRequest, NamedSubject } from './request';
import type { LessonReview } from './review';
import type { Picture } from './user';

export type LessonType = 'normal' | 'short_term' | 'demo_class';

export type MatchingState =
  | 'matching_enter'
  | 'matching_ing'
  | 'matching_need_finish'
  | 'matching_tutee'
  | 'matching_payback'
  | 'matching_complete'
  | 'matching_not';

export type ProgressAnswer = 'progress_will' | 'progress_ing' | 'progress_willnot';

/** What the student or parent gets back for registering the deal. Amounts in won. */
export interface LessonMatchingPayback {
  rewardLessonFee?: number;
  rewardBankName?: string;
  rewardBankAccountHolder?: string;
  rewardBankAccountNumber?: string;
  payback?: number;
  paymentAt?: string;
  /** Refused when it contains "reject". */
  paymentState?: string;
  reviewPayback?: number;
  reviewPaymentAt?: string;
  reviewPaymentState?: string;
  benefitState?: string;
}

export interface DemoMatching {
  key?: Id;
  subjects?: NamedSubject[];
  subjectIds?: Id[];
  paidUsageFee?: number;
  rewardLessonFee?: number;
  payback?: number;
  paymentAt?: string;
}

/** One deal registration of an offer. Any field may be missing; amounts are in won. */
export interface LessonMatching extends LessonMatchingPayback {
  key?: Id;
  offerId?: Id;
  offer?: LessonOffer;
  request?: LessonRequest;
  firstLessonDate?: string;
  lessonType?: LessonType;
  subjects?: NamedSubject[];
  subjectIds?: Id[];
  lessonFee?: number;
  images?: Picture[];
  needPayFee?: number;
  usageFee?: number;
  usageFeeRate?: number;
  paidDemoUsageFee?: number;
  vbankName?: string;
  vbankAccountNumber?: string;
  vbankAccountHolder?: string;
  vbankExpireTime?: string;
  shortAgree?: boolean;
  demoAgree?: boolean;
  isChangeToNormal?: boolean;
  demoClassKey?: Id;
  changedNormalKey?: Id;
  demoMatching?: DemoMatching;
  completedAt?: string;
  review?: LessonReview;
  canWriteReview?: boolean;
  /** Whole numbers, sent as text. */
  giftLevel?: string;
  giftRank?: string;
  learningContentCash?: number;
  pointAfterSecondMonth?: number;
  /** Present when the lessons run under safe payment. */
  class_?: EscrowClass;
}
