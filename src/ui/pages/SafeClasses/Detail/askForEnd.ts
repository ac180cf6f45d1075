import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

/** Asks for the end of safe payment. The server has heard it, too, when only its answer got lost. */
export async function askForEnd(
  ids: { userId: Id; classId: Id },
  isTutor: boolean,
  reason?: string,
): Promise<ServiceResult> {
  const answer = await api.cancelEscrowPayment({ ...ids, reason });
  if (answer.isSuccess) return answer;
  const { class_ } = await api.getClassDetail(ids);
  const askedAt = isTutor ? class_?.escrowCanceledAtByTutor : class_?.escrowCanceledAt;
  return askedAt ? { isSuccess: true } : answer;
}
