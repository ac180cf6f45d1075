/*
 * Fetches the benefit of the logged-in member for one class and offers a way to change the held
 * copy. Readers with the same user and class share one cache entry, which changeBenefit updates in
 * place of a new request.
 */
import type { LessonMatching } from '@/records/matching';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { queryClient } from '@/state/queryClient';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';

/** What the viewer has earned with a class. */
export function useEscrowMyBenefit(classId: Id | undefined) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  // The id is made a text so that 12 and '12' lead to the same entry.
  const key = ['escrow_my_benefit', userId, String(classId)];
  const { data: benefitMatching, missing } = useSyncQuery<LessonMatching>(
    key,
    async ({ signal }) => {
      // Both `!` rest on `enabled` below, which holds the request back until both ids are known.
      const ids = { userId: userId!, classId: classId! };
      const reply = await EscrowLessonClassApiService.getClassRewardInfo(ids, signal);
      // {} means accepted but with no benefit, while undefined stands for a refusal. The tabs
      // depend on that difference.
      return reply.isSuccess ? (reply.matching ?? {}) : undefined;
    },
    { enabled: userId !== undefined && classId !== undefined },
  );
  // changeBenefit merges: fields not named in `changes` keep their held values, and with nothing
  // held the changes become the entry.
  return {
    benefitMatching,
    missing,
    /** To be called once the server has accepted it. */
    changeBenefit: (changes: LessonMatching) =>
      queryClient.setQueryData<LessonMatching>(key, (held) => ({ ...held, ...changes })),
  };
}
