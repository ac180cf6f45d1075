/*
 * Fetches the journal of one lesson for the logged-in user through the shared query layer, and
 * gives back the record along with what tells of a failed load. Alerts from the server go to the
 * caller's toast.
 */
import type { SessionReport } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { reports } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';

/** The journal of one lesson. */
export function useJournal(
  classId: Id | undefined,
  sessionId: Id | undefined,
  showToast: (message: string) => void,
) {
  const { user } = useLoginUser();
  const userId = user?.id;
  // The ids are made strings, so 12 and '12' share one key.
  const { data: journal, missing } = useSyncQuery<SessionReport>(
    ['getSessionReportDetail', userId, String(classId), String(sessionId)],
    async ({ signal }) => {
      // The assertions hold because `enabled` keeps the query from running until the three ids are
      // there.
      const ids = { userId: userId!, classId: classId!, sessionId: sessionId! };
      const answer = await EscrowLessonClassApiService.getSessionReportDetail(ids, signal);
      // An aborted query stays silent, as its page may be gone or asking for another lesson.
      if (answer.alertMessage && !signal.aborted) showToast(answer.alertMessage);
      return answer.isSuccess ? answer.report : refused(answer);
    },
    {
      records: reports,
      enabled: !!userId && !!classId && !!sessionId,
      // A lesson whose journal was deleted gets another.
      gcTime: 0,
    },
  );
  return { journal, missing };
}
