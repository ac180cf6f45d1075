import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { paymentStageOf } from '@/rules/payment';
import { FinanceApiService, type StartedPayment } from '@/services/FinanceApiService';
import { paymentMoved } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { readRequest } from '@/ui/pages/PaymentRequests';
import type { Id } from '@/utils/ids';

import type { ProviderPageParams } from '../params';
import { BEING_PAID, respondToPaymentRequest } from '../shared/respondToPaymentRequest';

/** Requests whose payment is under way, also on pages that were left meanwhile. */
const underWay = new Set<string>();

/**
 * What follows once the provider has taken the payment: the request is accepted, and then there is an
 * account to pay into. A step that gets no answer can be tried again.
 */
export function usePaymentEnd(
  {
    type,
    acceeptedIds = [],
    isReIssue,
    onComplete,
    handleRefreshItems,
    ...ids
  }: ProviderPageParams,
  userId: Id,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const [unsettled, setUnsettled] = useState<StartedPayment>();
  const isAccepted = useRef(isReIssue === true);
  const isOver = useRef(false);

  /** Shows how far the server has come. */
  async function refresh() {
    handleRefreshItems?.();
    const { isSuccess, transaction } = await readRequest({ ...ids, userId });
    if (!isSuccess || !transaction) return;
    if (paymentStageOf(transaction) !== 'paid') return paymentMoved(transaction);
    // Whoever has left hears of it, too.
    isOver.current = true;
    navigation.goBack();
    onComplete(transaction, acceeptedIds);
  }

  /** The account to pay into, unless the money has come already and only nobody said so. */
  async function openAccount(payment: StartedPayment) {
    if (isReIssue || unsettled) {
      const { transaction } = await readRequest({ ...ids, userId });
      if (transaction && paymentStageOf(transaction) === 'paid') {
        return { isSuccess: true, transaction };
      }
    }
    const transactionId = ids.transactionId ?? 0;
    return FinanceApiService.getPaymentVirtualAccountInfo({ ...payment, userId, transactionId });
  }

  function giveUp(reason: string) {
    isOver.current = true;
    showToast(reason);
    setTimeout(navigation.goBack, TIME_TO_READ);
  }

  async function finish(payment: StartedPayment) {
    if (!isAccepted.current) {
      const answer = { ...ids, userId, kind: type, acceptedIds: acceeptedIds };
      const outcome = await respondToPaymentRequest(answer);
      if (!outcome.isAccepted && !outcome.isUnanswered) {
        giveUp(outcome.message);
        return refresh();
      }
      isAccepted.current = outcome.isAccepted;
    }
    const { isSuccess, transaction } = isAccepted.current ? await openAccount(payment) : {};
    const isTold = !!transaction?.accountNumber || transaction?.state === 'completed';
    if (!isSuccess || !isTold) {
      setUnsettled(payment);
      if (!navigation.isFocused()) await refresh();
      return;
    }
    isOver.current = true;
    const { accountHolder, accountNumber, bankName, expireTime, state } = transaction;
    navigation.goBack();
    onComplete({ accountHolder, accountNumber, bankName, expireTime, state }, acceeptedIds);
  }

  const { mutate: settle, isLoading } = useSyncMutation<StartedPayment>(
    // A second page for the request has to say why it takes no other payment.
    ['settle_lesson_payment', navigation.key],
    async (payment) => {
      const request = String(ids.transactionId);
      if (isOver.current) return;
      if (underWay.has(request)) return giveUp(BEING_PAID.message);
      underWay.add(request);
      await finish(payment).finally(() => underWay.delete(request));
    },
  );

  // The account may have been issued all the same, and the one on the page beneath be closed.
  const refreshOnLeave = useEffectEvent(() => {
    if (!isOver.current) void refresh();
  });
  useEffect(() => (unsettled ? () => refreshOnLeave() : undefined), [unsettled]);

  return {
    settle,
    /** A payment that the provider has taken, and that is not through yet. */
    unsettled: isLoading ? undefined : unsettled,
    leave: navigation.goBack,
  };
}
