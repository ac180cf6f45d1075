import type { EscrowTransaction } from '@/records/escrow';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('FinanceServer');

/** What the payment provider's page hands back. */
export interface StartedPayment {
  paymentKey: string;
  orderId: string;
  amount: number | string;
  paymentType?: string;
}

export type VirtualAccountInfo = Pick<
  EscrowTransaction,
  'accountHolder' | 'accountNumber' | 'bankName' | 'expireTime' | 'state'
>;

export const FinanceApiService = {
  /** Tells of a payment that has begun, and gets the account to pay into. */
  getPaymentVirtualAccountInfo: ({
    userId,
    transactionId,
    paymentKey,
    orderId,
    amount,
    paymentType,
  }: StartedPayment & { userId: Id; transactionId: Id }) =>
    api.get<{ transaction: VirtualAccountInfo; tossErrorCode: string }>(
      path`/toss/callback/payment/${transactionId}/in-progress`,
      {
        query: { userId, paymentKey, orderId, amount, paymentType },
        needUsingAlertOrSystemMessage: true,
      },
    ),
};
