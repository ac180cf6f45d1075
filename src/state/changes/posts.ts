import type { CommunityItem, CommunityMarks, CommunityReply } from '@/records/community';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';

import { loadAnew, queryClient } from '../queryClient';
import { loadRecords } from '../queries/loadRecords';
import { posts, replies } from '../records';
import { counted, setMark } from './marks';

/** Name the lists of posts and the single posts in the cache. */
export const POSTS = 'CommunityGalleryList';
export const POST = 'getCommunityDetailData';

const AFTERWARDS = 3000;
const plans = new Map<string, ReturnType<typeof setTimeout>>();

const readPost = (userId: Id, id: Id) =>
  loadRecords({ community: posts }, () => boards.GetDetailData({ userId, id }));

/**
 * Others may have liked or written at the same moment. A while after the member's last change the
 * post is read once more, so that all see the same in the end.
 */
export function readAgainLater(userId: Id, postId: Id) {
  const name = String(postId);
  clearTimeout(plans.get(name));
  plans.set(
    name,
    setTimeout(() => void readPost(userId, postId), AFTERWARDS),
  );
}

type Ids = { userId: Id; id: Id };

const sendMark: Record<keyof CommunityMarks, (ids: Ids, isOn: boolean) => Promise<ServiceResult>> =
  {
    isLike: (ids, isLike) => boards.DoGalleryLike({ ...ids, isLike }),
    isScrap: (ids, isScrap) => boards.DoGalleryScrap({ ...ids, isScrap }),
    isAlarm: (ids, isOn) => boards.SetGalleryNotification({ ...ids, isOff: !isOn }),
  };

/** Likes a post, keeps it, hears of its replies, or no longer. */
export async function markPost(
  userId: Id,
  id: Id,
  mark: keyof CommunityMarks,
  isOn: boolean,
): Promise<void> {
  const { isSuccess } = await setMark<CommunityItem>(posts, id, isOn, {
    isOn: ({ my }) => my?.[mark],
    change: ({ my, likeCount }) => ({
      my: { ...my, [mark]: isOn },
      ...(mark === 'isLike' && { isMyLike: isOn, likeCount: counted(likeCount, isOn) }),
    }),
    send: () => sendMark[mark]({ userId, id }, isOn),
    staysRefused: true,
  });
  if (isSuccess && mark === 'isLike') readAgainLater(userId, id);
}

export async function likeReply(
  userId: Id,
  { replyId, communityId }: CommunityReply,
  isOn: boolean,
) {
  if (replyId === undefined) return;
  const { isSuccess } = await setMark<CommunityReply>(replies, replyId, isOn, {
    isOn: ({ isMyLike }) => isMyLike,
    change: ({ likeCount }) => ({ isMyLike: isOn, likeCount: counted(likeCount, isOn) }),
    send: () => boards.DoGalleryReplyLike({ userId, id: replyId, isLike: isOn }),
    staysRefused: true,
  });
  if (isSuccess && communityId !== undefined) readAgainLater(userId, communityId);
}

/** To be called once the server has a new reply. */
export async function replyWritten(userId: Id, postId: Id) {
  const { isSuccess } = await readPost(userId, postId);
  // An older answer that is still on its way doesn't know of the reply.
  if (isSuccess) posts.change(postId, ({ replies, replyCount }) => ({ replies, replyCount }));
  readAgainLater(userId, postId);
}

/** To be called with news of a post: whoever has its replies on the screen sees the new one. */
export function hearOfPost(userId: Id, postId: Id | undefined) {
  if (postId !== undefined && posts.get(postId)?.replies) void readPost(userId, postId);
}

/** Deletes a post; a success also where the answer was lost. */
export async function deletePost(userId: Id, id: Id): Promise<ServiceResult> {
  const answer = await boards.DeleteGallery(id, userId);
  if (!answer.isSuccess && !(await isMissing(userId, id))) return answer;
  posts.change(id, { isGone: true });
  return { isSuccess: true };
}

async function isMissing(userId: Id, id: Id) {
  const { isSuccess, community } = await boards.GetDetailData({ userId, id });
  return isSuccess && !community;
}

/** Deletes a reply; a success also where the answer was lost. */
export async function deleteReply(userId: Id, postId: Id, replyId: Id): Promise<ServiceResult> {
  const isOther = (reply: CommunityReply) => !sameId(reply.replyId, replyId);
  const answer = await boards.DeleteGalleryReply(replyId, userId);
  // After a failure the page has asked what there is.
  if (!answer.isSuccess && !posts.get(postId)?.replies?.every(isOther)) return answer;
  posts.change(postId, ({ replies: all = [] }) => {
    const left = all.filter(isOther);
    return { replies: left, replyCount: left.length };
  });
  replies.change(replyId, { isGone: true });
  readAgainLater(userId, postId);
  return { isSuccess: true };
}

/** To be called once the server has a new post, or a change of one. */
export function postWritten({ communityId, ...post }: CommunityItem) {
  if (communityId !== undefined) {
    posts.change(communityId, post);
    // The pictures get their addresses from the server.
    void loadAnew(POST);
  }
  // Whichever list shows next must not be that of a moment ago.
  void queryClient.invalidateQueries({ queryKey: [POSTS], refetchType: 'none' });
}
