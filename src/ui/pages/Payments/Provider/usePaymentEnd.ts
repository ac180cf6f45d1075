import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { paymentStageOf } from '@/rules/payment';
import {
  FinanceApiService,
  type StartedPayment,
  type VirtualAccountInfo,
} from '@/services/FinanceApiService';
import type { ServiceResult } from '@/services/serverApi';
import { paymentMoved } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { readRequest } from '@/ui/pages/PaymentRequests';
import { type Id, sameId } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { Utility } from '@/utils/Utility';

import type { ProviderPageParams } from '../params';
import { BEING_PAID, respondToPaymentRequest } from '../shared/respondToPaymentRequest';

/** Requests whose payment is under way, also on pages that were left meanwhile. */
const underWay = new Set<string>();

/**
 * What follows once the provider has taken the payment: the request is accepted, and then there is an
 * account to pay into. A step that gets no answer can be tried again; a refused payment can't, but
 * another card or an account may do.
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
  const [refusal, setRefusal] = useState<string>();
  const isAccepted = useRef(isReIssue === true);
  const isOver = useRef(false);

  function complete(account: VirtualAccountInfo) {
    isOver.current = true;
    const { accountHolder, accountNumber, bankName, expireTime, state } = account;
    const isWatched = navigation.isFocused();
    navigation.goBack();
    const issued = { accountHolder, accountNumber, bankName, expireTime, state };
    onComplete(issued, acceeptedIds, isWatched);
  }

  /** Shows how far the server has come. */
  async function refresh() {
    handleRefreshItems?.();
    const answer = await readRequest({ ...ids, userId });
    const { isSuccess, transaction } = answer;
    if (!isSuccess || !transaction) return answer;
    // Whoever has left hears of it, too.
    if (paymentStageOf(transaction) === 'paid') complete(transaction);
    else paymentMoved(transaction);
    return answer;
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

  async function refuse({ alertMessage, systemMessage }: ServiceResult) {
    const { transaction, isUnanswered } = await refresh();
    if (isOver.current) return;
    // The answer to a first try got lost, and the second is refused because the first has arrived.
    if (unsettled && !isReIssue && transaction?.accountNumber) return complete(transaction);
    const reason = alertMessage || systemMessage || API_CALL_NOT_SUCCESS_MESSAGE;
    if (!navigation.isFocused()) Utility.NormalToast(reason);
    // The tutor may have asked for something else meanwhile, or for nothing any more.
    const isSame = transaction && sameId(transaction.id, ids.transactionId);
    if (isUnanswered || (isSame && paymentStageOf(transaction) !== 'refused')) setRefusal(reason);
    else giveUp(reason);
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
    const result = isAccepted.current ? await openAccount(payment) : undefined;
    if (result && !result.isSuccess && !result.isUnanswered) return refuse(result);
    const { isSuccess, transaction } = result ?? {};
    const isTold = !!transaction?.accountNumber || transaction?.state === 'completed';
    if (!isSuccess || !isTold) {
      setUnsettled(payment);
      if (!navigation.isFocused()) await refresh();
      return;
    }
    complete(transaction);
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
    unsettled: isLoading || refusal ? undefined : unsettled,
    /** Why the last payment was refused. */
    refusal,
    startAnew() {
      setUnsettled(undefined);
      setRefusal(undefined);
    },
    leave: navigation.goBack,
  };
}
