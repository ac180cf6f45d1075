import { UserApiService } from '@/services/UserApiService';

import { refused } from '../queries/refused';
import { useInFront } from '../queries/useInFront';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';

export const MEMBERSHIP = 'user-membership';

/**
 * The member's own level and points. What the other side pays or confirms brings points, too, and a
 * payment may have ended well although its page was closed by hand: a page asks for them whenever it
 * comes to the front.
 */
export function useMembership({ enabled = true } = {}) {
  const userId = useLoginUser().user?.id;
  const isWanted = enabled && userId !== undefined;
  const query = useSyncQuery(
    MEMBERSHIP,
    async ({ signal }) => {
      const answer = await UserApiService.Membership(userId!, signal);
      return answer.isSuccess ? answer.membership : refused(answer);
    },
    { enabled: isWanted },
  );
  useInFront(() => isWanted && query.refetch());
  return query;
}
