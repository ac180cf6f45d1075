import { useScreenParams } from '@/platform/navigation';
import type { LessonRequestExtraProfile } from '@/records/request';
import { LessonRequestExtraProfileApiService } from '@/services/LessonRequestExtraProfileApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';

/** The stored record; the one that the page was opened with only where that does not come. */
export function useExtraProfile() {
  const { requestId, extraProfile } = useScreenParams<'LessonRequestDetailFormPage'>();
  const opened = typeof extraProfile === 'object' ? extraProfile : undefined;
  const { data, missing } = useSyncQuery<LessonRequestExtraProfile>(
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
  return { profile: data ?? (missing?.hasFailed ? opened : undefined), missing };
}
