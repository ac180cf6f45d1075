import type { CommunityItem } from '@/records/community';
import { findArrivedPost } from '@/rules/post';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';
import { postWritten } from '@/state/changes/posts';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';

/** Stores a post, or a change of one, and gives true. A new post is stored once, whatever happens. */
export function useCommunityWrite() {
  const { user } = useLoginUser();
  const userId = user?.id ?? '';
  const add = useSentOnce<CommunityItem, true>({
    send: async (post) => ({ ...(await boards.SendGalleryWrite(post)), stored: true }),
    async find(post) {
      const { isSuccess, list } = await CommnunityMyActivityApiService.GetMyWrite(userId, 1);
      if (!isSuccess || !list) return undefined;
      return findArrivedPost(list, post) ? true : null;
    },
    onFailed: sayRefusal,
  });
  return async (written: CommunityItem): Promise<boolean> => {
    const post = { ...written, user: { id: userId } };
    const isStored =
      post.communityId === undefined
        ? !!(await add(post))
        : (await boards.ModifyGalleryWrite(post)).isSuccess;
    if (isStored) postWritten(written);
    return isStored;
  };
}
