import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation, useCheckedParams } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { askedItems, paymentStageOf } from '@/rules/payment';
import { paymentMoved, paymentRefused } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageMessage } from '@/ui/components/layout/PageMessage';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useOpenChatRoom } from '@/ui/hooks/useOpenChatRoom';
import { GoneRequest, readRequest, usePaymentRequestInfo } from '@/ui/pages/PaymentRequests';
import type { Id } from '@/utils/ids';
import { NormalToast } from '@/utils/toasts';

import { goOnAfterPayment, openStage } from '../shared/goOn';
import { PaymentChoice } from './PaymentChoice';
import { respondToPaymentRequest } from '../shared/respondToPaymentRequest';
import { answerKindOf } from '../shared/answer';

const RefusedRequest = () => (
  <PageMessage
    title="이미 거절한 결제 요청이에요"
    text={'선생님이 다시 요청하면\n수업료를 결제할 수 있어요.'}
  />
);

/** A parent answers a request for money: what is paid, and what is refused. */
export default function EscrowRequestPaymentPage() {
  const navigation = useAppNavigation();
  const { chatRoomId, handleRefreshItems, ...ids } = useCheckedParams<'EscrowRequestPaymentPage'>(
    'chatRoomId',
    'offerId',
    'classId',
    'transactionId',
  );
  const { toast, showToast } = usePageToast();
  const { user, isTutor } = useLoginUser({ required: false });
  const { handleOpenChatRoom } = useOpenChatRoom({ userId: user?.id, showToast, navigation });
  const { transaction, isNamed, missing, refusal } = usePaymentRequestInfo(ids, showToast);

  // What is being paid already must not be paid again.
  const wasOpen = useRef(false);
  useEffect(() => {
    if (!transaction) return;
    if (paymentStageOf(transaction) === 'open') wasOpen.current = true;
    // An earlier payment has got through, and leads on by itself.
    else if (wasOpen.current && !navigation.isFocused()) navigation.goBack();
    else if (openStage(navigation, transaction)) paymentMoved(transaction);
  }, [transaction, navigation]);

  // A request that is gone still stands on the page beneath.
  const refreshOpener = useEffectEvent(() => handleRefreshItems?.());
  useEffect(() => {
    if (refusal) refreshOpener();
  }, [refusal]);

  const { mutate: refuse } = useSyncMutation(
    'refuse_escrow_payment_request',
    async (request: EscrowTransaction) => {
      if (!user) return;
      const named = { ...ids, userId: user.id, transactionId: request.id };
      const kind = answerKindOf(ids, request);
      const outcome = await respondToPaymentRequest({ ...named, kind, acceptedIds: [] });
      const now = outcome.isUnanswered && (await readRequest({ ...ids, userId: user.id }));
      if (outcome.isAccepted || (now && now.transaction?.state === 'rejected')) {
        paymentRefused(request);
        navigation.goBack();
        return NormalToast('결제 요청을 거절했어요.');
      }
      showToast(outcome.message);
      handleRefreshItems?.();
      setTimeout(navigation.goBack, TIME_TO_READ);
    },
  );

  const pay = (request: EscrowTransaction) => (acceeptedIds: Id[], payAmount: number) =>
    navigation.replace('TossPaymentPage', {
      ...ids,
      type: answerKindOf(ids, request),
      acceeptedIds,
      payAmount,
      transactionId: request.id,
      handleRefreshItems,
      onComplete: (...outcome) => goOnAfterPayment(request, ...outcome),
    });

  function openChat() {
    const roomId = chatRoomId ?? transaction?.offer?.chatRoomId;
    if (roomId === undefined) navigation.goBack();
    else void handleOpenChatRoom(roomId);
  }

  if (!isNamed) return <MissingPage />;
  if (transaction && paymentStageOf(transaction) === 'refused') return <RefusedRequest />;
  if (refusal) return <GoneRequest reason={refusal} />;
  const isOpen = !!transaction && paymentStageOf(transaction) === 'open';
  return (
    <PageView toast={toast} toastPosition={{ b: 124 }} style={Layout.noPadding}>
      {transaction && isOpen && (
        <PaymentChoice
          // Another request, or one with other lessons, is chosen from anew.
          key={[transaction.id, ...askedItems(transaction).map(({ id }) => id)].join()}
          transaction={transaction}
          kind={answerKindOf(ids, transaction)}
          isTutor={isTutor}
          onOpenChat={openChat}
          onPay={pay(transaction)}
          onRefuse={() => void refuse(transaction)}
        />
      )}
      {missing && <NotLoaded {...missing} title="결제 요청을 불러오지 못했어요" />}
    </PageView>
  );
}
