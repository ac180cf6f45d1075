import type { CommunityItem, CommunityReply } from '@/records/community';
import { parseDate } from '@/utils/date';
import { escapeCharacters } from '@/utils/format/texts';
import { sameId } from '@/utils/ids';

/** Long enough for clocks that differ, and too short to write all the same once more. */
const LATELY = 10 * 60_000;

const isSameText = (a: string | undefined, b: string | undefined) =>
  escapeCharacters(a) === escapeCharacters(b);

const saysTheSame = (a: CommunityItem | CommunityReply, b: CommunityItem | CommunityReply) =>
  isSameText(a.ment, b.ment) && (a.images?.length ?? 0) === (b.images?.length ?? 0);

/** The post that has arrived although its answer was lost; `own` are the author's latest. */
export const findArrivedPost = (own: readonly CommunityItem[], sent: CommunityItem) =>
  own.find(
    (post) =>
      post.type === sent.type &&
      isSameText(post.title, sent.title) &&
      saysTheSame(post, sent) &&
      Date.now() - (parseDate(post.createdAt)?.getTime() ?? 0) < LATELY,
  );

/**
 * The reply that has arrived although its answer was lost. People often thank twice in the same
 * words: `before` are the replies that stood under the post when it was sent.
 */
export const findArrivedReply = (
  replies: readonly CommunityReply[],
  sent: CommunityReply,
  before: readonly CommunityReply[],
) =>
  replies.find(
    (reply) =>
      sameId(reply.user?.id, sent.user?.id) &&
      saysTheSame(reply, sent) &&
      !before.some(({ replyId }) => sameId(replyId, reply.replyId)),
  );
