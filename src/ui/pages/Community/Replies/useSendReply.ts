/*
 * Sends what was written under a post, as a new reply or as a change of an existing one, within a
 * single mutation. `edited` decides: with it the draft goes through `change`, without it through
 * `add`. Either path must yield something truthy before `onSent` runs, so a caller that clears its
 * draft there keeps the words when sending fails.
 */
import { useRef } from 'react';

import type { CommunityReply } from '@/records/community';
import { findArrivedReply } from '@/rules/post';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { readAgainLater, replyWritten } from '@/state/changes/posts';
import { useSentOnce } from '@/state/queries/useSentOnce';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { posts, replies } from '@/state/records';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import { type Id, sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import { type ReplyDraft, toDraft } from './useReplyDraft';

export interface Written extends ReplyDraft {
  /** One to change, as it was when that began. */
  edited?: CommunityReply;
  /** The server has it. */
  onSent: () => void;
}

const toReply = ({ text, photo }: ReplyDraft) => ({ ment: text, images: photo && [photo] });

/** Answers a post, or changes an answer. A new one is stored once, also where its answer was lost. */
export function useSendReply(userId: Id, communityId: number) {
  // Replies the store held as the sending began. `find` needs them beside the fresh list, so
  // `send` takes them before its request goes out.
  const before = useRef<CommunityReply[]>([]);
  const add = useSentOnce<CommunityReply, true>({
    async send(reply) {
      before.current = posts.get(communityId)?.replies ?? [];
      return { ...(await boards.SendGalleryReply(reply)), stored: true };
    },
    async find(reply) {
      const { isSuccess, community } = await boards.GetDetailData({ userId, id: communityId });
      // An unreadable post gives undefined, a readable one without the reply null, so that not
      // knowing stays apart from not being there.
      if (!isSuccess) return undefined;
      return findArrivedReply(community?.replies ?? [], reply, before.current) ? true : null;
    },
    findsNewOnly: true,
    onFailed: sayRefusal,
  });

  const change = async (written: ReplyDraft, edited: CommunityReply) => {
    const { replyId } = edited;
    // What was not changed here may have been, on another device.
    const known = await boards.GetDetailData({ userId, id: communityId });
    if (!known.isSuccess) return sayRefusal(known);
    const now = known.community?.replies?.find((one) => sameId(one.replyId, replyId));
    // Three states meet here: the written one, the one the change began from and the one the
    // server holds now. If the reply is not in the fresh post, the written one goes unmerged.
    const changed = toReply(now ? withOwnChanges(written, toDraft(edited), toDraft(now)) : written);
    const body = { ...changed, replyId, user: { id: userId }, communityId };
    const answer = await boards.ModifyGalleryReply(body);
    if (!answer.isSuccess) return sayRefusal(answer);
    // Only after the server has accepted it does the held record take the change.
    replies.change(replyId, changed);
    readAgainLater(userId, communityId);
    return true;
  };

  const { mutate } = useSyncMutation(
    'send_reply',
    async ({ onSent, edited, text, photo }: Written) => {
      const written = { text, photo };
      if (edited) {
        if (!(await change(written, edited))) return;
      } else {
        if (!(await add({ ...toReply(written), user: { id: userId }, communityId }))) return;
        await replyWritten(userId, communityId);
      }
      onSent();
    },
  );
  return (written: Written) => void mutate(written);
}
