import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { POST } from '@/state/changes/posts';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { posts, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';

/** A post. What its list knew shows at once; the replies come with the post itself. */
export function usePost(id: number) {
  const { user } = useLoginUser();
  const userId = user?.id;
  const known = useRecord(posts, id);
  const { data, missing } = useSyncQuery(
    [POST, userId, id],
    async ({ signal }) => {
      const answer = await CommnunityGalleryApiService.GetDetailData({ userId, id }, signal);
      return answer.isSuccess ? { community: answer.community } : refused(answer);
    },
    // Others may have answered a moment ago, and nothing tells of it.
    { records: { community: posts }, enabled: userId !== undefined && !!id, staleTime: 0 },
  );
  return {
    post: data ? data.community : known,
    /** Why the replies are not there, nor perhaps the post. */
    missing,
    /** The server has no such post. */
    isGone: !id || (data !== undefined && !data.community),
  };
}
