import { useRef } from 'react';

import type { EscrowTransaction } from '@/records/escrow';
import { isBeingPaid } from '@/rules/payment';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import { paymentRequested } from '@/state/changes/safePayment';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

import { findLostRequest } from './findLostRequest';
import { type Asked, sendRequest } from './sendRequest';

interface Options {
  /** The request that another takes the place of: lists and chat let go of it. */
  replaced?: EscrowTransaction;
  onSent: (request: EscrowTransaction) => void;
  onRefused?: (answer: ServiceResult) => void;
}

/**
 * Why a month may not be asked for anew. Once it is paid, the server would take the correction for
 * a request for one more month.
 */
async function refusalOf(
  userId: Id,
  asked: Asked,
  replaced?: EscrowTransaction,
): Promise<ServiceResult | undefined> {
  if (asked.kind !== 'nextPlan' && asked.kind !== 'changeToNormal') return undefined;
  if (replaced?.id === undefined || asked.classId === undefined) return undefined;
  const answer = await EscrowLessonClassApiService.getEscrowPaymentRequestInfo({
    userId,
    classId: asked.classId,
    transactionId: replaced.id,
  });
  const state = answer.transaction?.state;
  if (state === 'completed' || isBeingPaid(state)) {
    const alertMessage = '학부모님이 이미 결제를 진행하고 있어 변경할 수 없어요.';
    return { isSuccess: false, alertMessage };
  }
  // With a reason, the request is gone: nothing is left that could be paid.
  return answer.isSuccess || answer.alertMessage ? undefined : answer;
}

/** Sends a tutor's request for money, for the first time or again. */
export function useSendRequest({ replaced, onSent, onRefused = sayRefusal }: Options) {
  const { user } = useLoginUser({ required: false });
  const isInDoubt = useRef(false);

  function finish(request: EscrowTransaction) {
    isInDoubt.current = false;
    paymentRequested(request, replaced);
    onSent(request);
  }

  const key = `request_payment ${replaced?.id ?? ''}`;
  const { mutate } = useSyncMutation<Asked>(key, async (given) => {
    if (!user) return;
    const { found, asked } = isInDoubt.current
      ? await findLostRequest(user.id, given)
      : { asked: given, found: undefined };
    if (found) return finish(found);
    if (!asked) return;
    const refusal = await refusalOf(user.id, asked, replaced);
    if (refusal) return onRefused(refusal);
    const answer = await sendRequest(user.id, asked);
    if (!answer) return;
    isInDoubt.current = !!answer.isUnanswered;
    if (answer.isSuccess && answer.transaction) finish(answer.transaction);
    else onRefused(answer);
  });
  return mutate;
}
