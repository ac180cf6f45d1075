import { useDepositNews } from '@/contexts/LiveChat';
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { paymentStageOf } from '@/rules/payment';
import { paymentMoved } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { transactions, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { readRequest, usePaymentRequestInfo } from '@/ui/pages/PaymentRequests';

import { openStage } from '../shared/goOn';

/** A request whose money is on its way, and the question how far it has come. */
export function useDeposit(showToast: ShowToast) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser({ required: false });
  const {
    transaction: told,
    classId = told?.class_?.id,
    offerId = told?.offer?.id,
  } = useScreenParams<'EscrowVirtualAccountPaymentInfoPage'>();
  const ids = { classId, offerId, transactionId: told?.id };
  const held = useRecord(transactions, told?.id);
  const known = held ?? (told?.state ? told : undefined);
  // After a reload of the browser the page has the ids alone.
  const {
    transaction = known,
    isNamed,
    missing,
    refusal,
  } = usePaymentRequestInfo(known ? {} : ids, showToast);

  const { mutate: ask } = useSyncMutation(
    'read_payment_request',
    async (goOn: (now: EscrowTransaction) => unknown) => {
      if (!user) return;
      const answer = await readRequest({ ...ids, userId: user.id });
      const now = answer.isSuccess ? answer.transaction : undefined;
      if (!now) return sayRefusal(answer, showToast);
      if (paymentStageOf(now) !== 'refused') paymentMoved(now);
      // Who has left meanwhile is led nowhere.
      if (navigation.isFocused()) await goOn(now);
    },
  );
  const offer = transaction?.offer ?? told?.offer;
  // The money may have come by another way, also from another phone of the parent, or another account
  // have been issued there: whoever still reads the old one would pay a second time, or in vain.
  useDepositNews(offer?.chatRoomId, async () => {
    if (!user || !transaction || !navigation.isFocused()) return;
    const { transaction: now } = await readRequest({ ...ids, userId: user.id });
    const stage = now && paymentStageOf(now);
    if (!stage || stage === 'refused' || !navigation.isFocused()) return;
    paymentMoved(now);
    if (stage === 'paid') openStage(navigation, now);
  });
  return {
    transaction: transaction && { ...transaction, offer },
    isMissing: !known && !isNamed,
    refusal,
    missing,
    ask,
  };
}
