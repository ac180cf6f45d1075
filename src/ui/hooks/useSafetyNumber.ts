import { type SafetyNumber, SafetynumberApiService } from '@/services/SafetynumberApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The tutor's own. The room asks for it early, so that the panel has it at once. */
export function useSafetyNumber() {
  const { user } = useLoginUser({ required: false });
  return useSyncQuery<Partial<SafetyNumber>>(
    ['safetynumber', user?.id],
    async ({ signal }) => {
      const answer = await SafetynumberApiService.My(user!.id, signal);
      // Who has none is answered without success.
      if (!answer.isUnanswered) return answer.isSuccess ? answer : {};
    },
    { enabled: !!user },
  );
}
