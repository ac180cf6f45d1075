import { useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { dropCall } from '@/state/changes/calls';
import { paymentRequested } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

import type { PaymentFormParams } from '../params';
import { findRequestFor, type RequestEntry, sendRequest, sentKindOf } from './requestForm';

const mutations = {
  initial: 'request_class_plan_payment',
  nextPlan: 'request_next_plan_payment',
  changeToNormal: 'change_to_normal_escrow_class_by_tutor',
  makeup: 'request_make_up_session_payment',
};

/** Sends the tutor's request for money, and leads on once it is accepted. */
export function useRequestPayment(
  { class_ = {}, onCompleteInput, ...flags }: Partial<PaymentFormParams>,
  showToast: ShowToast,
) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const kind = sentKindOf(flags);
  const isInDoubt = useRef(false);

  function finish(transaction: EscrowTransaction) {
    paymentRequested(transaction);
    if (kind === 'makeup') {
      navigation.goBack();
      return onCompleteInput?.(transaction);
    }
    onCompleteInput?.(transaction);
    const { id: transactionId } = transaction;
    const isOfClass = class_.id !== undefined && transactionId !== undefined;
    navigation.replace('EscrowPaymentRequestInfoPage', {
      classId: class_.id,
      transactionId,
      offerId: isOfClass ? undefined : (class_.offer?.id ?? transaction.offer?.id),
    });
  }

  /** A repeat would ask for the same make-up lessons twice; of all else the last request counts. */
  async function findLost([{ plan }]: readonly RequestEntry[]) {
    const ids = { userId: user!.id, classId: class_.id! };
    const answer = await EscrowLessonClassApiService.getNeedPaymentMakeUpSessions(ids);
    return { ...answer, found: findRequestFor(plan?.sessions, answer.transactions) };
  }

  const { mutate: send } = useSyncMutation<readonly RequestEntry[]>(
    mutations[kind ?? 'initial'],
    async (entries) => {
      if (!user) return;
      if (isInDoubt.current) {
        const { isSuccess, found } = await findLost(entries);
        if (found) return finish(found);
        if (!isSuccess) return;
      }
      const answer = await sendRequest(kind, { userId: user.id, class_, entries });
      isInDoubt.current = kind === 'makeup' && !!answer?.isUnanswered;
      if (answer?.isSuccess && answer.transaction) finish(answer.transaction);
      else if (answer && kind === 'nextPlan') sayRefusal(answer, showToast);
    },
  );

  return (entries: readonly RequestEntry[]) => {
    dropCall({ name: 'escrow_class_decided' });
    void send(entries);
  };
}
