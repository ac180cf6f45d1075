import { useScreenParams } from '@/platform/navigation';
import type { LessonRequestExtraProfile } from '@/records/request';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { useSyncQuery } from '@/state/queries/useSyncQuery';

/** The record that the page was opened with, until the stored one has loaded. */
export function useExtraProfile() {
  const { requestId, extraProfile } = useScreenParams<'LessonRequestDetailFormPage'>();
  const opened = typeof extraProfile === 'object' ? extraProfile : undefined;
  const { data, isLoading, isFetching, refetch } = useSyncQuery<LessonRequestExtraProfile>(
    ['lesson_request_extra_profile', requestId],
    async ({ signal }) => {
      if (!requestId) return;
      const { isSuccess, extraProfile: stored } =
        await LessonRequestExtraProfileApiService.GetProfile(requestId, signal);
      return isSuccess ? (stored ?? opened ?? {}) : undefined;
    },
    // Kept for the next visit, it would bring back what a save has changed since.
    { enabled: !!requestId, gcTime: 0 },
  );
  const profile = data ?? opened;
  useBusyWhile(isLoading || (isFetching && !profile));
  return { profile, isLoading, retry: () => void refetch() };
}
