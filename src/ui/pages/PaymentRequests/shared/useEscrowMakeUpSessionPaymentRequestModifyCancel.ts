import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import { paymentRequested, paymentWithdrawn } from '@/state/changes/safePayment';
import { classLists, reloadClassList } from '@/state/hooks/classLists';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { type Id, sameId } from '@/utils/ids';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

interface Request {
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
}: Request) {
  const ids = userId && classId && sessionId ? { userId, classId, sessionId } : undefined;

  /** What is refused has changed elsewhere, and what got no answer may be done all the same. */
  function fail(answer: ServiceResult) {
    sayRefusal(answer, showToast);
    reload?.();
    if (!classId) return;
    void reloadClassList(classLists.before_settlement, classId);
    void reloadClassList(classLists.payment_rejected, classId);
  }

  const { mutate: modifyEscrowMakeUpSessionPaymentRequest } = useSyncMutation<{
    session?: EscrowSession;
    transaction?: EscrowTransaction;
  }>(
    'modify_makeup_session_payment_request',
    async ({ session, transaction = existingTransaction }) => {
      if (!ids || !session) return;
      const { makeUpSessionLessonDate = '', makeUpSessionLessonFee = 0 } = session;
      const answer = await EscrowLessonClassApiService.modifyMakeUpSessionPaymentRequest({
        ...ids,
        session: { makeUpSessionLessonDate, makeUpSessionLessonFee },
      });
      const request = answer.isSuccess ? answer.transaction : undefined;
      const changed = request?.sessions?.find(({ id }) => sameId(id, sessionId));
      if (!request || !changed) return fail(answer);
      paymentRequested(request, transaction);
      handleModifyEscrowMakeUpSessionPaymentRequest?.({ ...changed, transactions: [request] });
    },
  );

  const { mutate: cancelEscrowMakeUpSessionPaymentRequest } = useSyncMutation(
    'cancel_makeup_session_payment_request',
    async () => {
      if (!ids) return;
      const answer = await EscrowLessonClassApiService.cancelMakeUpSessionPaymentRequest(ids);
      if (!answer.isSuccess) return fail(answer);
      if (existingTransaction) paymentWithdrawn(existingTransaction);
      handleCancelEscrowMakeUpSessionPaymentRequest?.();
    },
  );

  return { modifyEscrowMakeUpSessionPaymentRequest, cancelEscrowMakeUpSessionPaymentRequest };
}
