/*
 * Reads the salon list for the logged-in user, in a query keyed by that user's id.
 */
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The salons of all regions. */
export function useGetCommmunitySalonListData() {
  const { user } = useLoginUser();
  return useSyncQuery(
    ['getCommunitySalonList', user?.id],
    async ({ signal }) => {
      // `user!` leans on `enabled`, which holds the query back until there is an id.
      const answer = await CommnunityGalleryApiService.GetSalonList(user!.id, signal);
      return answer.isSuccess ? answer.list : undefined;
    },
    { enabled: user?.id !== undefined },
  );
}
