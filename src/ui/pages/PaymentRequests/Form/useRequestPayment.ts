/*
 * Gives the form a function that turns its entries into a request by way of askedBy and passes it
 * to useSendRequest. Once accepted, onSent tells the opener and moves on.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { dropCall } from '@/state/changes/calls';

import type { PaymentFormParams } from '../params';
import type { RequestEntry } from '../shared/sendRequest';
import { useSendRequest } from '../shared/useSendRequest';
import { askedBy } from './requestForm';

/** Sends what the form asks for, and leads on once it is accepted. */
export function useRequestPayment({
  class_ = {},
  onCompleteInput,
  ...flags
}: Partial<PaymentFormParams>) {
  const navigation = useAppNavigation();

  // Make-up lessons go back to the opener before it is told. Other requests tell it first and then
  // replace the form, so going back does not return to it.
  function onSent(transaction: EscrowTransaction) {
    if (flags.isMakeupSession) {
      navigation.goBack();
      return onCompleteInput?.(transaction);
    }
    onCompleteInput?.(transaction);
    const { id: transactionId } = transaction;
    // The offer's id is passed only when class and transaction are not both known by id; the
    // class's own offer comes before the transaction's.
    const isOfClass = class_.id !== undefined && transactionId !== undefined;
    navigation.replace('EscrowPaymentRequestInfoPage', {
      classId: class_.id,
      transactionId,
      offerId: isOfClass ? undefined : (class_.offer?.id ?? transaction.offer?.id),
    });
  }

  const send = useSendRequest({ onSent });
  return (entries: readonly RequestEntry[]) => {
    dropCall({ name: 'escrow_class_decided' });
    // Undefined when the form was opened without a kind; nothing is sent then.
    const asked = askedBy(flags, class_, entries);
    if (asked) void send(asked);
  };
}
