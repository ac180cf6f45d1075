import type { EscrowClass, EscrowPlan, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { paymentWithdrawn } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

import type { RequestEntry } from './sendRequest';
import { useSendRequest } from './useSendRequest';

interface Options {
  userId?: Id;
  offerId?: Id;
  classId?: Id;
  planId?: Id;
  /** The request that is changed or withdrawn: lists and chat let go of it. */
  existingTransaction?: EscrowTransaction;
  handleModifyEscrowPlanPaymentRequest?: (transaction: EscrowTransaction) => void;
  handleCancelEscrowPlanPaymentRequest?: () => void;
  /** The server refuses the change: the parent pays already. */
  handleModifyError?: () => void;
  showToast?: (message: string) => void;
  /** Loads the opener's list again. */
  reload?: () => void;
}

/**
 * What a tutor can do about a request that was sent: for the first lessons, a month or the next.
 */
export function useEscrowPaymentRequestModifyCancel({
  userId,
  offerId,
  classId,
  planId,
  existingTransaction,
  handleModifyEscrowPlanPaymentRequest,
  handleCancelEscrowPlanPaymentRequest,
  handleModifyError,
  showToast,
  reload,
}: Options) {
  const send = useSendRequest({
    replaced: existingTransaction,
    onSent: (transaction) => handleModifyEscrowPlanPaymentRequest?.(transaction),
    onRefused: (answer) => (answer.alertMessage ? handleModifyError?.() : sayRefusal(answer)),
  });

  const { mutate: cancelEscrowPlanPaymentRequest } = useSyncMutation(
    ['cancel_escrow_payment_request', planId],
    async () => {
      if (!userId || !classId || !planId) return;
      const ids = { userId, classId, planId };
      const answer = await EscrowLessonClassApiService.cancelPlanPaymentRequest(ids);
      if (!answer.isSuccess) {
        sayRefusal(answer, showToast);
        // Without an answer it may be gone all the same.
        return reload?.();
      }
      if (existingTransaction) paymentWithdrawn(existingTransaction);
      handleCancelEscrowPlanPaymentRequest?.();
    },
  );

  return {
    modifyEscrowPlanPaymentRequest: (change: { class_?: EscrowClass; plan?: EscrowPlan }) =>
      send({ ...change, kind: 'refused', classId, planId }),
    modifyRequestClassPlanPayment: (classes: readonly RequestEntry[] | undefined) =>
      send({ kind: 'initial', offerId, classes }),
    modifyRequestNextPlanPayment: ({ plan }: { plan?: EscrowPlan }) =>
      send({ kind: 'nextPlan', classId, plan }),
    modifyRequestChangeToNormalEscrowClass: (class_: EscrowClass) =>
      send({ kind: 'changeToNormal', classId, class_ }),
    cancelEscrowPlanPaymentRequest,
  };
}
