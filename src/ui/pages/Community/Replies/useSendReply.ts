import { useRef } from 'react';

import type { CommunityReply } from '@/records/community';
import { findArrivedReply } from '@/rules/post';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { readAgainLater, replyWritten } from '@/state/changes/posts';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { posts, replies } from '@/state/records';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { Id } from '@/utils/ids';

export interface Written extends Pick<CommunityReply, 'ment' | 'images'> {
  /** One to change. */
  replyId?: number;
  /** The server has it. */
  onSent: () => void;
}

/** Answers a post, or changes an answer. A new one is stored once, also where its answer was lost. */
export function useSendReply(userId: Id, communityId: number) {
  const before = useRef<CommunityReply[]>([]);
  const add = useSentOnce<CommunityReply, true>({
    async send(reply) {
      before.current = posts.get(communityId)?.replies ?? [];
      return { ...(await boards.SendGalleryReply(reply)), stored: true };
    },
    async find(reply) {
      const { isSuccess, community } = await boards.GetDetailData({ userId, id: communityId });
      if (!isSuccess) return undefined;
      return findArrivedReply(community?.replies ?? [], reply, before.current) ? true : null;
    },
    findsNewOnly: true,
    onFailed: sayRefusal,
  });

  const { mutate } = useSyncMutation('send_reply', async ({ onSent, ...written }: Written) => {
    const reply = { ...written, user: { id: userId }, communityId };
    if (written.replyId !== undefined) {
      const answer = await boards.ModifyGalleryReply(reply);
      if (!answer.isSuccess) return sayRefusal(answer);
      replies.change(written.replyId, { ment: written.ment, images: written.images });
      readAgainLater(userId, communityId);
    } else {
      if (!(await add(reply))) return;
      await replyWritten(userId, communityId);
    }
    onSent();
  });
  return (written: Written) => void mutate(written);
}
