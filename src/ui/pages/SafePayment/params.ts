import type {
  EscrowClass,
  EscrowSession,
  EscrowTransaction,
  SessionReport,
} from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import type { AnswerKind } from '@/rules/paymentAnswer';
import type { VirtualAccountInfo } from '@/services/FinanceApiService';
import type { Id } from '@/utils/ids';

/*
 * The forms tell `state/changes/safePayment` what the server has accepted, and every list and page
 * follows. Callbacks are for what an opener alone wants to know.
 */

export interface ClassDetailParams {
  classId: Id;
  /** Counted in the tabs that the class has; 1 stands for the make-up lessons. */
  initialTabIndex?: number;
  /** Which make-up lessons show first. */
  landingSub?: MakeUpFilter;
}
export type MakeUpFilter =
  'before_settlement' | 'payment_rejected' | 'wait_payment' | 'in_scheduled';

/** A tutor's request for money. */
export interface PaymentFormParams {
  class_: EscrowClass;
  isInitialPaymentRequest?: boolean;
  isRequestPaymentNextPlan?: boolean;
  /** The lessons that follow a trial. */
  isChangeToNormal?: boolean;
  isMakeupSession?: boolean;
  onCompleteInput?: (transaction: EscrowTransaction) => void;
}

export interface ConfirmRequestParams {
  onConfirm?: () => void;
  onCancel?: () => void;
}
export interface ConfirmAccountParams {
  bankName: string;
  bankAccountNum: string;
  bankOwnerName: string;
  /** The sheet stays open until `close`. */
  onPressConfirmBtn: (close: () => void) => void;
}
export interface IdentityGuideParams {
  /** The page stays open until `close`. */
  onComplete: (close: () => void) => void;
}

/** With a class the request made for it, else the first request of the offer. */
export interface SentRequestParams {
  classId?: Id;
  offerId?: Id;
  transactionId?: Id;
  handleModifyPaymentRequest?: (transaction: EscrowTransaction) => void;
}

interface RequestAgainParams {
  transaction: EscrowTransaction;
  targetUser?: Partial<Member>;
  isReRequestNextPlanPayment?: boolean;
  onModifyPaymentRequest?: (transaction: EscrowTransaction) => void;
}
export interface ClassAgainParams extends RequestAgainParams {
  classItem: EscrowClass;
  /** The parent has not answered yet. */
  isModifyRequest?: boolean;
}
export interface FirstRequestAgainParams extends RequestAgainParams {
  classItems: EscrowClass[];
}
export interface MakeUpAgainParams {
  session: EscrowSession;
  /** Gets date and fee as the tutor wants them now; the opener sends them. */
  onModifyPaymentRequest: (session: EscrowSession) => void;
}

/** With a class one request made for it, else the first request of the offer. */
export interface PayParams {
  chatRoomId?: Id;
  offerId?: Id;
  classId?: Id;
  transactionId?: Id;
  /** The answer did not get through: the list beneath may be out of date. */
  handleRefreshItems?: () => void;
}
/** The provider's page. It asks for no more than `payAmount`. */
export interface ProviderPageParams {
  type: AnswerKind;
  /** What is paid: classes, make-up lessons, or the class of a period. */
  acceeptedIds?: Id[];
  offerId?: Id;
  classId?: Id;
  transactionId?: Id;
  /** Whole won. */
  payAmount?: number;
  /** The request is accepted already and gets another account. */
  isReIssue?: boolean;
  onComplete: (account: VirtualAccountInfo, acceptedIds: Id[]) => void;
  handleRefreshItems?: () => void;
}
/** The ids alone find the request again after a reload. */
export interface DepositParams {
  transaction: EscrowTransaction;
  offerId?: Id;
  classId?: Id;
}

export interface ParentDecisionParams {
  offer: LessonOffer;
  isChangeToNormal?: boolean;
  /** The trial that goes on. */
  classId?: Id;
  matching?: LessonMatching;
  /** The tutor will read of it in the chat. */
  fromChat?: boolean;
  onComplete?: (matching: LessonMatching) => void;
}
export interface DecisionSummaryParams {
  /** With the classes that it is about. */
  offer: LessonOffer;
  isChangeToNormal?: boolean;
  /** Nothing: the decision was taken back. */
  onChange?: (matching?: LessonMatching) => void;
}
export interface PaybackAccountParams {
  classId?: Id;
  offerId?: Id;
  matching?: LessonMatching;
  onComplete?: (account: LessonMatching) => void;
}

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

/** Says that something was sent. */
export interface SentNoticeParams {
  title: string;
  description?: string;
  /** When the fee of a lesson reaches the tutor. */
  showGuide?: boolean;
  onComplete?: () => void;
}

export interface CounterpartSheetParams {
  selectedUser?: Partial<Member>;
  targetUserList: Member[];
  /** "전체" has no id. */
  onSelectedUser: (user: Partial<Member>) => void;
}
export interface LessonLogParams {
  requests: { title?: string }[];
  buttonName?: string;
}
export interface ClassTitleParams {
  classId: Id;
}
export interface EndingParams {
  classId: Id;
  targetUser?: Partial<Member>;
  onCancelEscrowPayment?: () => void;
}
