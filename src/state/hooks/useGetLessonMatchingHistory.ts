/*
 * Loads the matching history of the member into a shared atom by way of `useSessionData`, and
 * renames the result for its callers. The one flag decides both whether to load without being
 * asked and whether to insist on it.
 */
import { UsageHistoryApiService } from '@/services/UsageHistoryApiService';

import { LessonMatchingHistoryListState } from '../atoms/lessons';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** The deals of the member that are paid directly. Without the flag only `refetch` loads them. */
export function useGetLessonMatchingHistory(force: boolean) {
  const { user } = useLoginUser();
  const { value, setValue, missing, refetch } = useSessionData({
    key: 'lesson_matching_history',
    atom: LessonMatchingHistoryListState,
    user,
    force,
    isWanted: force,
    load: async ({ id, userRole }, signal) => {
      const { isSuccess, list } = await UsageHistoryApiService.GetLessonMatchingHistory(
        id,
        userRole,
        signal,
      );
      // A refusal gives undefined and not an empty list, which would pass for a member without any
      // deals.
      return isSuccess ? list : undefined;
    },
  });
  return {
    lessonMatchingHistoryList: value,
    setLessonMatchingHistoryList: setValue,
    missing,
    refetch,
  };
}
