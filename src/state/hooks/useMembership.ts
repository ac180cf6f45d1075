/*
 * Asks for the membership of the signed-in member, and turns an unsuccessful answer into what
 * `refused` makes of it. By default an opening page asks again only when the held answer is stale;
 * with `isFresh` it asks even when that answer is still fresh.
 */
import { UserApiService } from '@/services/UserApiService';

import { refused } from '../queries/refused';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';

const MEMBERSHIP = 'user-membership';

interface Options {
  /**
   * False holds the load back; so does a missing user id, whatever is given here.
   */
  enabled?: boolean;
  /** Loads it anew whenever what shows it opens. */
  isFresh?: boolean;
}

/** The member's own level and points. */
export function useMembership({ enabled = true, isFresh = false }: Options = {}) {
  const userId = useLoginUser().user?.id;
  return useSyncQuery(
    MEMBERSHIP,
    async ({ signal }) => {
      const answer = await UserApiService.Membership(userId!, signal);
      return answer.isSuccess ? answer.membership : refused(answer);
    },
    { enabled: enabled && userId !== undefined, refetchOnMount: isFresh ? 'always' : true },
  );
}
