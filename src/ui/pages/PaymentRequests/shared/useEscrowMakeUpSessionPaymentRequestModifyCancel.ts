import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import { paymentWithdrawn } from '@/state/changes/safePayment';
import { classLists, reloadClassList } from '@/state/hooks/classLists';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';

import { useSendRequest } from './useSendRequest';

interface Options {
  userId?: Id;
  classId?: Id;
  sessionId?: Id;
  /** The request that is changed or withdrawn: lists and chat let go of it. */
  existingTransaction?: EscrowTransaction;
  /** Gets the lesson as it is now, with the new request alone in its `transactions`. */
  handleModifyEscrowMakeUpSessionPaymentRequest?: (
    session: EscrowSession & { transactions: EscrowTransaction[] },
  ) => void;
  handleCancelEscrowMakeUpSessionPaymentRequest?: () => void;
  showToast?: (message: string) => void;
  /** Loads the opener's list again. */
  reload?: () => void;
}

/** What a tutor can do about the request for one make-up lesson. */
export function useEscrowMakeUpSessionPaymentRequestModifyCancel({
  userId,
  classId,
  sessionId,
  existingTransaction,
  handleModifyEscrowMakeUpSessionPaymentRequest,
  handleCancelEscrowMakeUpSessionPaymentRequest,
  showToast,
  reload,
}: Options) {
  /** What is refused has changed elsewhere, and what got no answer may be done all the same. */
  function fail(answer: ServiceResult) {
    sayRefusal(answer, showToast);
    reload?.();
    if (!classId) return;
    void reloadClassList(classLists.before_settlement, classId);
    void reloadClassList(classLists.payment_rejected, classId);
  }

  const send = useSendRequest({
    replaced: existingTransaction,
    onSent(request) {
      const changed = request.sessions?.find(({ id }) => sameId(id, sessionId));
      if (!changed) return;
      handleModifyEscrowMakeUpSessionPaymentRequest?.({ ...changed, transactions: [request] });
    },
    onRefused: fail,
  });

  const { mutate: cancelEscrowMakeUpSessionPaymentRequest } = useSyncMutation(
    ['cancel_makeup_session_payment_request', sessionId],
    async () => {
      if (!userId || !classId || !sessionId) return;
      const ids = { userId, classId, sessionId };
      const answer = await EscrowLessonClassApiService.cancelMakeUpSessionPaymentRequest(ids);
      if (!answer.isSuccess) return fail(answer);
      if (existingTransaction) paymentWithdrawn(existingTransaction);
      handleCancelEscrowMakeUpSessionPaymentRequest?.();
    },
  );

  return {
    modifyEscrowMakeUpSessionPaymentRequest: ({ session }: { session?: EscrowSession }) =>
      send({ kind: 'refusedMakeup', classId, sessionId, session }),
    cancelEscrowMakeUpSessionPaymentRequest,
  };
}
