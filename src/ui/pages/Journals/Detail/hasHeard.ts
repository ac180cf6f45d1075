import type { SessionReportState } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

interface JournalIds {
  userId: Id;
  classId: Id;
  sessionId: Id;
}

/**
 * Whether the parent's answer has reached the server, though its reply was lost or refuses a
 * repeat.
 */
export async function hasHeard(ids: JournalIds, answer: SessionReportState) {
  const { isSuccess, report } = await EscrowLessonClassApiService.getSessionReportDetail(ids);
  return isSuccess && report?.state === answer;
}
