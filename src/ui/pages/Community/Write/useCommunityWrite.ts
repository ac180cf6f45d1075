import { useRef } from 'react';

import type { CommunityItem } from '@/records/community';
import { findArrivedPost } from '@/rules/post';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';
import { postWritten } from '@/state/changes/posts';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { withOwnChanges } from '@/utils/ownChanges';

import { unchangedPost } from './postForm';

/** Stores a post, or a change of one, and gives true. A new post is stored once, whatever happens. */
export function useCommunityWrite() {
  const { user } = useLoginUser();
  const userId = user?.id ?? '';
  /** What this form has sent without an answer. */
  const lost = useRef<CommunityItem[]>([]);

  const findArrived = async (sent: CommunityItem[]) => {
    const { isSuccess, list } = await CommnunityMyActivityApiService.GetMyWrite(userId, 1);
    if (!isSuccess || !list) return undefined;
    return sent.map((post) => findArrivedPost(list, post)).find(Boolean) ?? null;
  };
  const add = useSentOnce<CommunityItem, CommunityItem>({
    async send(post) {
      // Of a post that has arrived unnoticed, and was written on since, only the last words stand.
      const arrived = lost.current.length ? await findArrived(lost.current) : null;
      if (arrived === undefined) return { isSuccess: false, isUnanswered: true };
      const answer = await (arrived
        ? boards.ModifyGalleryWrite({ ...post, communityId: arrived.communityId })
        : boards.SendGalleryWrite(post));
      if (answer.isUnanswered) lost.current.push(post);
      return { ...answer, stored: post };
    },
    find: (post) => findArrived([post]),
    findsNewOnly: true,
    onFailed: sayRefusal,
  });
  const change = async (id: number, post: CommunityItem, opened: CommunityItem) => {
    // What was not changed here may have been, on another device.
    const known = await boards.GetDetailData({ userId, id });
    if (!known.isSuccess) return sayRefusal(known);
    const changed = withOwnChanges(post, opened, unchangedPost(known.community, post.type));
    const answer = await boards.ModifyGalleryWrite({ ...changed, user: { id: userId } });
    if (!answer.isSuccess) return sayRefusal(answer);
    postWritten(changed);
    return true;
  };
  /** `opened` is what the form would have sent at its beginning. */
  return async (written: CommunityItem, opened: CommunityItem = {}): Promise<boolean> => {
    const { communityId } = written;
    if (communityId !== undefined) return change(communityId, written, opened);
    const isStored = !!(await add({ ...written, user: { id: userId } }));
    if (isStored) postWritten(written);
    return isStored;
  };
}
