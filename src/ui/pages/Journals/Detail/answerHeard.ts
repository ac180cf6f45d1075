import type { SessionReportState } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

interface JournalIds {
  userId: Id;
  classId: Id;
  sessionId: Id;
}

/**
 * What the server has heard of the parent, whose reply may be lost or refuse a repeat; or of
 * another phone of theirs.
 */
export async function answerHeard(ids: JournalIds): Promise<SessionReportState | undefined> {
  const { isSuccess, report } = await EscrowLessonClassApiService.getSessionReportDetail(ids);
  return isSuccess ? report?.state : undefined;
}
