import type {
  EscrowClassState,
  EscrowTransactionState,
  SessionReport,
  EscrowSessionType,
} from '@/records/escrow';
import type { LessonMatching, LessonType } from '@/records/matching';
import type { NamedSubject } from '@/records/request';

/** What the parent has agreed with the tutor, before the tutor asks for it. */
export interface ParentEntry {
  firstLessonDate: string;
  lessonFee: number;
}

/** Lessons of one subject between a tutor and a parent, paid period by period. */
export interface StoredClass {
  id: number;
  offerId: number;
  title?: string;
  state: EscrowClassState;
  createdAt: string;
  finishedAt?: string;
  escrowCanceledAt?: string;
  escrowCanceledAtByTutor?: string;
  /** The parent wants to go on after the trial. */
  continued?: ParentEntry;
  /** Accounts and benefits of the parent. */
  benefit: LessonMatching;
}

export interface StoredPlan {
  id: number;
  classId: number;
  /** 0 for a trial. */
  seq: number;
  lessonType: LessonType;
  subjects: NamedSubject[];
  totalSessionCount: number;
  lessonFee: number;
  firstLessonDate: string;
  createdAt: string;
  paymentId: number;
}

export interface StoredSession {
  id: number;
  classId: number;
  planId: number;
  seq: number;
  type: EscrowSessionType;
  makeUpSessionLessonDate?: string;
  makeUpSessionLessonFee?: number;
  paymentId?: number;
  report?: SessionReport;
  settlement?: { id: number; amount: number; startedAt: string };
}

/** A request of the tutor for money, and what the parent does about it. */
export interface StoredPayment {
  id: number;
  offerId: number;
  planIds: number[];
  /** Make-up lessons. */
  sessionIds: number[];
  /** The request with which the lessons of an offer begin; it may be for several classes. */
  isFirst?: boolean;
  state: EscrowTransactionState;
  createdAt: string;
  bankName?: string;
  accountNumber?: string;
  accountHolder?: string;
  expireTime?: string;
  issuedAt?: string;
  /** What the provider calls the payment that led to the account. */
  paymentKey?: string;
  completedAt?: string;
  /** A newer request has taken its place. */
  isReplaced?: boolean;
}

export interface SettlementAccount {
  /** The tutor's user id. */
  id: string;
  account: Record<string, string | undefined> & { holderName: string };
  /** The payment provider has not checked the tutor's identity yet. */
  showApprovalRequired: boolean;
}

const DAY = 24 * 60 * 60 * 1000;

/** A request reaches the parent a week before the period begins. */
export const isDue = ({ firstLessonDate }: StoredPlan, now = Date.now()) =>
  Date.parse(firstLessonDate) - now <= 7 * DAY;

export const isSettled = ({ settlement }: StoredSession, now = Date.now()) =>
  !!settlement && now - Date.parse(settlement.startedAt) >= DAY;

export const isUnanswered = ({ report }: StoredSession, now = Date.now()) =>
  report?.state === 'created' && now - Date.parse(report.createdAt ?? '') >= DAY;
