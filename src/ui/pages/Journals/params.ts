import type { EscrowClass, SessionReport } from '@/records/escrow';
import type { Member } from '@/records/member';
import type { Id } from '@/utils/ids';

export interface JournalFormParams {
  targetUser?: Partial<Member>;
  classItem: EscrowClass;
  /** A make-up lesson; without it the next regular one. */
  sessionId?: Id;
  onWriteComplete?: (written: WrittenJournal) => void;
}

export interface WrittenJournal {
  id?: Id;
  /** -1: the tutor has told that the lessons end with the trial. */
  seq?: number;
  /** Told after the last lesson of a month, and after a make-up lesson. */
  class_?: EscrowClass;
}

export interface JournalParams {
  classId: Id;
  sessionId: Id;
  targetUser?: Partial<Member>;
  onDeleted?: (isDeleted: boolean) => void;
}

export interface NoLessonParams {
  report: SessionReport;
  /** The server has taken it, and the sheet is gone. */
  onRefused?: () => void;
}

/** The question after a trial. */
export interface TrialDecisionParams {
  /** The trial. */
  class_: EscrowClass;
  targetUser?: Partial<Member>;
  /** The screen beneath is done once the answer is carried out. */
  closeOpener?: () => void;
  /** Left without an answer. */
  onLeave?: () => void;
  /** True: the lessons end with the trial. */
  onChangeComplete?: (isEnded: boolean) => void;
}

export interface NextMonthParams {
  classItem: EscrowClass;
}

export interface NoRequestReasonParams {
  classId: Id;
  /** The lessons shall end. */
  onCancelEscrowPayment?: () => void;
  /** The two still talk about the next month, and the server knows. */
  onDiscuss?: () => void;
}

export interface LessonLogParams {
  requests: { title?: string }[];
  buttonName?: string;
}
