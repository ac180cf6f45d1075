import type { CommunityType } from '@/records/community';
import { CommnunityApiService } from '@/services/CommnunityApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { members } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { useOnReturn } from '@/state/queries/useOnReturn';

interface Options {
  type?: CommunityType;
  themeId?: number;
}

/** How the member stands in the community, and what a board announces. */
export function useGetCommunityGalleryProfileData({ type, themeId }: Options = {}) {
  const { user } = useLoginUser();
  const userId = user?.id;
  const { refetch, ...info } = useSyncQuery(
    ['communityMyInfo', userId, type, themeId],
    async ({ signal }) => {
      const answer = await CommnunityApiService.GetMyInfo(
        { userId: userId!, type, themeId },
        signal,
      );
      return answer.isSuccess ? answer : undefined;
    },
    // The member may have changed it a moment ago, on this very board.
    { records: { user: members }, enabled: userId !== undefined, staleTime: 0 },
  );
  useOnReturn(() => void refetch());
  return info;
}
