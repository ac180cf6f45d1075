import { type SafetyNumber, SafetynumberApiService } from '@/services/SafetynumberApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The tutor's own. The room asks for it early, so that the panel has it at once. */
export function useSafetyNumber() {
  const { user } = useLoginUser({ required: false });
  return useSyncQuery<SafetyNumber>(
    ['safetynumber', user?.id],
    async ({ signal }) => {
      const {
        isSuccess,
        safetyNumber,
        dDay = 0,
      } = await SafetynumberApiService.My(user!.id, signal);
      return isSuccess && safetyNumber ? { safetyNumber, dDay } : undefined;
    },
    { enabled: !!user },
  );
}
