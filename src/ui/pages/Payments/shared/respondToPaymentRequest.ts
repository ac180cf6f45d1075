import { paymentStageOf } from '@/rules/payment';
import type { RequestIds } from '@/rules/payment';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { EscrowLessonOfferApiService } from '@/services/EscrowLessonOfferApiService';
import type { ServiceResult } from '@/services/serverApi';
import { readRequest } from '@/ui/pages/PaymentRequests';
import { type Id, sameId } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import type { AnswerKind } from './answer';

interface Answer extends RequestIds {
  userId: Id;
  kind: AnswerKind;
  /** Of the classes or make-up lessons that are paid. None refuses the whole request. */
  acceptedIds: readonly Id[];
}

function send({ userId, kind, offerId, classId, transactionId, acceptedIds }: Answer) {
  if (kind === 'initial') {
    if (offerId === undefined) return undefined;
    return EscrowLessonOfferApiService.respondToInitialEscrowPaymentRequest({
      userId,
      offerId,
      acceptedClassIds: [...acceptedIds],
    });
  }
  if (classId === undefined || transactionId === undefined) return undefined;
  const ids = { userId, classId, transactionId };
  return kind === 'makeup'
    ? EscrowLessonClassApiService.respondToMakeUpSessionPayment({
        ...ids,
        acceptedSessionIds: [...acceptedIds],
      })
    : EscrowLessonClassApiService.respondToNextPlanPayment({
        ...ids,
        answer: acceptedIds.length > 0 ? 'accept' : 'reject',
      });
}

export interface Outcome {
  isAccepted: boolean;
  /** Nobody knows whether the server has heard the answer. */
  isUnanswered?: boolean;
  /** What to say unless it is accepted. */
  message: string;
}

const REPLACED: Outcome = {
  isAccepted: false,
  message: '선생님이 결제 요청을 변경했어요.\n새로운 요청을 확인해주세요.',
};

export const BEING_PAID: Outcome = {
  isAccepted: false,
  message: '이미 결제를 진행하고 있는 수업이에요.',
};

/** What has become of the request since the parent read it, if it can't be answered any more. */
async function findObstacle({ kind, userId, offerId, classId, transactionId }: Answer) {
  const ids = kind === 'initial' ? { offerId } : { classId, transactionId };
  const { transaction: now } = await readRequest({ userId, ...ids });
  if (!now) return undefined;
  // Only the offer names its first request: the answer would go to whatever the tutor asks for now.
  if (!sameId(now.id, transactionId)) return REPLACED;
  return ['open', 'refused'].includes(paymentStageOf(now)) ? undefined : BEING_PAID;
}

/** Tells the server what the parent pays for. The same answer twice does no harm. */
export async function respondToPaymentRequest(answer: Answer): Promise<Outcome> {
  const obstacle = await findObstacle(answer);
  if (obstacle) return obstacle;
  const reply: ServiceResult<{ transaction: unknown }> | undefined = await send(answer);
  if (!reply) return { isAccepted: false, message: API_CALL_NOT_SUCCESS_MESSAGE };
  const { isSuccess, alertMessage, isUnanswered, transaction } = reply;
  return {
    isAccepted: isSuccess && (answer.kind !== 'initial' || !!transaction),
    isUnanswered,
    message: alertMessage || API_CALL_NOT_SUCCESS_MESSAGE,
  };
}
