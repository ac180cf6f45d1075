import type { AppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { paymentStageOf } from '@/rules/payment';

import type { DepositParams, PayParams } from './params';

export const depositParams = (transaction: EscrowTransaction): DepositParams => ({
  transaction,
  classId: transaction.class_?.id,
  offerId: transaction.offer?.id,
});

/**
 * Leads a parent to where the payment of a request stands. Where no more than the ids of the
 * request are known, the page finds that out by itself.
 */
export function openPayment(
  navigation: AppNavigation,
  request: EscrowTransaction,
  handleRefreshItems?: PayParams['handleRefreshItems'],
) {
  const { id: transactionId, classes, class_, offer } = request;
  const stage = paymentStageOf(request);
  if (stage === 'account') {
    return navigation.navigate('EscrowVirtualAccountPaymentInfoPage', depositParams(request));
  }
  if (stage === 'deposit') {
    return navigation.navigate('EscrowCheckPaymentByParentPage', depositParams(request));
  }
  const isFirst = !!classes?.length || class_?.id === undefined;
  navigation.navigate('EscrowRequestPaymentPage', {
    chatRoomId: offer?.chatRoomId,
    offerId: offer?.id,
    ...(!isFirst && { classId: class_.id, transactionId }),
    handleRefreshItems,
  });
}
