import type { Id } from './id';
import type { LessonMatching, LessonType } from './matching';
import type { LessonOffer } from './offer';
import type { NamedSubject } from './request';
import type { Picture } from './user';

export type EscrowClassState =
  'wait_payment' | 'in_progress' | 'in_considering' | 'in_discussion' | 'finished';

export type EscrowTransactionState =
  'scheduled' | 'requested' | 'rejected' | 'in_progress' | 'check_payment' | 'completed';

export type PlanPaymentState = EscrowTransactionState | 'failed';
export type MakeUpSessionPaymentState = EscrowTransactionState;
export type EscrowTransactionType = 'payment' | 'settlement';
export type EscrowSessionType = 'normal_session' | 'make_up_session';
export type SessionReportState = 'created' | 'confirmed' | 'canceled';

/** The lessons between one tutor and one parent under one offer. */
export interface EscrowClass {
  id?: Id;
  title?: string;
  state?: EscrowClassState;
  lessonType?: LessonType;
  subjects?: NamedSubject[];
  firstLessonDate?: string;
  lastLessonDate?: string;
  finishedAt?: string;
  escrowCanceledAt?: string;
  escrowCanceledAtByTutor?: string;
  matching?: LessonMatching;
  plan?: EscrowPlan;
  nextPlan?: EscrowPlan;
  transactions?: EscrowTransaction[];
  offer?: LessonOffer;
}

/** One paid period of a class. */
export interface EscrowPlan {
  id?: Id;
  /** 0 for a demo class, 1 for the first paid month. */
  seq?: number;
  title?: string;
  lessonType?: LessonType;
  subjects?: NamedSubject[];
  totalSessionCount?: number;
  lessonFee?: number;
  firstLessonDate?: string;
  createdAt?: string;
  /** Absent while the plan is only the parent's own entry. */
  paymentState?: PlanPaymentState;
  paymentTransaction?: EscrowTransaction;
  transactions?: EscrowTransaction[];
  sessions?: EscrowSession[];
  /** What the service keeps, or what the parent has told alone. */
  matching?: Pick<LessonMatching, 'usageFee' | 'firstLessonDate' | 'lessonFee'>;
}

export interface EscrowSession {
  id?: Id;
  seq?: number;
  type?: EscrowSessionType;
  title?: string;
  plan?: EscrowPlan;
  class_?: EscrowClass;
  report?: SessionReport;
  settlementTransaction?: EscrowTransaction;
  makeUpSessionLessonDate?: string;
  makeUpSessionLessonFee?: number;
  makeUpSessionPaymentState?: MakeUpSessionPaymentState;
  makeUpSessionPaymentTransaction?: EscrowTransaction;
}

/** A payment request, or a settlement paid out to the tutor. */
export interface EscrowTransaction {
  id?: Id;
  type?: EscrowTransactionType;
  state?: EscrowTransactionState;
  amount?: number;
  completedAt?: string;
  description?: string;
  plan?: EscrowPlan;
  session?: EscrowSession;
  offer?: LessonOffer;
  classes?: EscrowClass[];
  class_?: EscrowClass;
  sessions?: EscrowSession[];
  bankName?: string;
  accountNumber?: string;
  accountHolder?: string;
  expireTime?: string;
}

/** The class journal of one session. */
export interface SessionReport {
  id?: Id;
  classId?: Id;
  sessionId?: Id;
  lessonDate?: string;
  /** A list of codes, as JSON text. */
  content?: string;
  etcContent?: string;
  homeworkGrade?: string;
  comment?: string;
  images?: Picture[];
  state?: SessionReportState;
  createdAt?: string;
  /** Set when the session was settled without the parent's confirmation. */
  autoSettledAt?: string;
  session?: EscrowSession;
}

/** Where the tutor's fees are settled to. */
export interface TutorEscrowAccount {
  type?: string;
  /** A code of `EscrowBankCodeList`. */
  bank?: string;
  accountNumber?: string;
  holderName?: string;
  email?: string;
  companyName?: string;
  representativeName?: string;
}
