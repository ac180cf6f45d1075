import type { EscrowClass, EscrowSession, EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import type { Id } from '@/utils/ids';

/*
 * The forms tell `state/changes/safePayment` what the server has accepted, and every list and page
 * follows. Callbacks are for what an opener alone wants to know.
 */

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
