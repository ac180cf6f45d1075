import type { EscrowTransaction } from '@/records/escrow';
import type { VirtualAccountInfo } from '@/services/FinanceApiService';
import type { Id } from '@/utils/ids';

import type { AnswerKind } from './shared/answer';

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
  /** `isWatched`: the payer has waited on the provider's page. */
  onComplete: (account: VirtualAccountInfo, acceptedIds: Id[], isWatched: boolean) => void;
  handleRefreshItems?: () => void;
}

/** The ids alone find the request again after a reload. */
export interface DepositParams {
  transaction: EscrowTransaction;
  offerId?: Id;
  classId?: Id;
}
