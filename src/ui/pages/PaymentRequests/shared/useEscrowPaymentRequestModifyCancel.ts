import { useRef } from 'react';

import type { EscrowClass, EscrowPlan, EscrowTransaction } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import {
  EscrowLessonOfferApiService,
  type RequestedClass,
} from '@/services/EscrowLessonOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import { paymentRequested, paymentWithdrawn } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { Id } from '@/utils/ids';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

interface Request {
  userId?: Id;
  offerId?: Id;
  classId?: Id;
  planId?: Id;
  /** The request that is changed or withdrawn: lists and chat let go of it. */
  existingTransaction?: EscrowTransaction;
}

interface Outcomes {
  handleModifyEscrowPlanPaymentRequest?: (transaction: EscrowTransaction) => void;
  handleCancelEscrowPlanPaymentRequest?: () => void;
  /** The server refuses the change: the parent pays already. */
  handleModifyError?: () => void;
  showToast?: (message: string) => void;
  /** Loads the opener's list again. */
  reload?: () => void;
}

type Answer = ServiceResult<{ transaction: EscrowTransaction }>;

/** Changes a request for money; nothing is sent while `send` misses something. */
function useChange<Argument>(
  key: string,
  { existingTransaction }: Request,
  { handleModifyEscrowPlanPaymentRequest, handleModifyError }: Outcomes,
  send: (argument: Argument) => Promise<Answer | undefined> | undefined,
) {
  const { mutate } = useSyncMutation<Argument>(key, async (argument) => {
    const answer = await send(argument);
    if (!answer) return;
    if (answer.alertMessage) return handleModifyError?.();
    if (!answer.isSuccess || !answer.transaction) return sayRefusal(answer);
    paymentRequested(answer.transaction, existingTransaction);
    handleModifyEscrowPlanPaymentRequest?.(answer.transaction);
  });
  return mutate;
}

/** A change whose answer got lost may have put another period in the place of the old one. */
async function readPlanId(ids: { userId: Id; classId: Id }) {
  const { class_ } = await EscrowLessonClassApiService.getClassDetail(ids);
  return (class_?.nextPlan ?? class_?.plan)?.id;
}

/** What a tutor can do about a request that was sent: for the first lessons, a month or the next. */
export function useEscrowPaymentRequestModifyCancel({
  handleCancelEscrowPlanPaymentRequest,
  showToast,
  reload,
  ...given
}: Request & Outcomes) {
  const { userId, offerId, classId, planId, existingTransaction } = given;
  const isInDoubt = useRef(false);

  const modifyEscrowPlanPaymentRequest = useChange(
    'modify_escrow_payment_request',
    given,
    given,
    async ({ class_, plan }: { class_?: EscrowClass; plan?: EscrowPlan }) => {
      if (!userId || !classId || !planId) return undefined;
      const ids = { userId, classId };
      const current = isInDoubt.current ? await readPlanId(ids) : planId;
      if (!current) return undefined;
      const answer = await EscrowLessonClassApiService.modifyPlanPaymentRequest({
        ...ids,
        planId: current,
        class_,
        plan,
      });
      isInDoubt.current = !!answer.isUnanswered;
      return answer;
    },
  );
  const modifyRequestClassPlanPayment = useChange(
    'modify_request_class_plan_payment',
    given,
    given,
    (classes: RequestedClass[] | undefined) =>
      userId && offerId && classes
        ? EscrowLessonOfferApiService.requestClassPayment({ userId, offerId, classes })
        : undefined,
  );
  const modifyRequestNextPlanPayment = useChange(
    'modify_request_next_plan_payment',
    given,
    given,
    ({ plan = {} }: { plan?: EscrowPlan }) => {
      const { firstLessonDate, totalSessionCount, lessonFee, lessonType, subjects } = plan;
      if (!userId || !classId || !firstLessonDate || !totalSessionCount || !lessonFee) {
        return undefined;
      }
      return EscrowLessonClassApiService.requestNextPlanPayment({
        userId,
        classId,
        plan: { firstLessonDate, totalSessionCount, lessonFee, lessonType, subjects },
      });
    },
  );
  const modifyRequestChangeToNormalEscrowClass = useChange(
    'modify_request_change_to_normal_escrow_class',
    given,
    given,
    ({ lessonType = 'normal', subjects = [], plan = {} }: EscrowClass) => {
      if (!userId || !classId) return undefined;
      const { firstLessonDate = '', totalSessionCount = 1, lessonFee = 0 } = plan;
      return EscrowLessonClassApiService.changeToNormalEscrowClass({
        userId,
        classId,
        lessonType,
        subjects,
        shortAgree: lessonType === 'short_term' || undefined,
        plan: { firstLessonDate, totalSessionCount, lessonFee },
      });
    },
  );

  const { mutate: cancelEscrowPlanPaymentRequest } = useSyncMutation(
    'cancel_escrow_payment_request',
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
    modifyEscrowPlanPaymentRequest,
    cancelEscrowPlanPaymentRequest,
    modifyRequestClassPlanPayment,
    modifyRequestNextPlanPayment,
    modifyRequestChangeToNormalEscrowClass,
  };
}
