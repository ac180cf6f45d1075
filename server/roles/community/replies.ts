/*
 * Serves replies to community posts: writing, changing, removing and liking them. A reply lives in
 * the array of its post, so replyOf searches the posts and returns both, and ownReply adds the
 * check of the writer. A new reply is stored first and then announced to the members who listen to
 * the post.
 */
import type { CommunityReply } from '@/records/community';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import type { Account } from '../../records/account';
import { isRepeated, type StoredPost } from '../../records/post';
import type { Town } from '../../town';
import { keepPhotos, likersOf, postOf, setLike } from './posts';

/**
 * The id alone does not say which post holds the reply, so the first post that has it is taken and
 * then asked once more for the reply itself.
 */
function replyOf(town: Town, id: Id | undefined) {
  const has = (post: StoredPost) => post.replies.find((reply) => sameId(reply.id, id));
  const post = town.posts.find((one) => has(one) !== undefined);
  const reply = post && has(post);
  if (!reply) throw new Refusal('삭제되거나 없는 댓글입니다.');
  return { post, reply };
}

function ownReply(town: Town, id: Id | undefined, userId: Id | undefined) {
  const found = replyOf(town, id);
  if (!sameId(found.reply.userId, userId)) throw new Refusal('내가 쓴 댓글이 아니에요.');
  return found;
}

function tellListeners(town: Town, post: StoredPost, author: Account, createdAt: string) {
  for (const { userId } of town.postAlarms.filter(({ targetId }) => sameId(targetId, post.id))) {
    // Writing a post sets an alarm for its writer, so without this line members would be told of
    // replies they wrote under their own posts.
    if (userId === author.id) continue;
    const { id: communityId, type, themeId } = post;
    town.notify(userId, {
      title: '새 댓글',
      ment: `${author.nickname}님이 댓글을 남겼어요.`,
      data: JSON.stringify({ landing: 'community_board', communityId, type, themeId }),
      createdAt,
    });
  }
}

function reply({ town, body }: Call) {
  const written = body<CommunityReply>('reply');
  const author = town.member(written.user?.id);
  const post = postOf(town, written.communityId);
  // A repeat returns before the push, so the listeners are not told a second time either.
  if (post.replies.some((held) => isRepeated(held, written))) return;
  // One time serves both the reply and its notifications, so they agree.
  const createdAt = new Date().toISOString();
  post.replies.push({
    id: town.nextId(),
    userId: author.id,
    ment: written.ment,
    images: keepPhotos(town, written.images),
    createdAt,
    likedBy: [],
  });
  tellListeners(town, post, author, createdAt);
}

export const replyOperations: Operations = {
  'POST /api/community/reply': reply,
  'PATCH /api/community/reply': ({ town, body }) => {
    const { replyId, user, ment, images } = body<CommunityReply>('reply');
    const held = ownReply(town, replyId, user?.id).reply;
    // Unlike a change to a post, this replaces both fields: images left out of the body become an
    // empty list.
    Object.assign(held, { ment, images: keepPhotos(town, images) });
  },
  'DELETE /api/community/reply': ({ town, query }) => {
    const { post, reply: gone } = ownReply(town, query.text('id'), query.text('userId'));
    // ownReply hands out the very object in the array, so comparing by identity removes exactly
    // that reply.
    post.replies = post.replies.filter((one) => one !== gone);
  },
  'POST /api/community/reply/like': (call) =>
    setLike(replyOf(call.town, call.query.text('id')).reply, call),
  'GET /api/community/reply/like': (call) =>
    likersOf(replyOf(call.town, call.query.text('id')).reply, call),
};
