/*
 * Builds the community's view of writers, posts and replies for one viewer. Posts and replies both
 * get their writer through writerSeenBy, and the lists of who liked them go out as a count and a
 * flag. The grade table runs from the highest threshold down and the first one reached counts, so
 * 750 points give gold and 0 points give no grade; a new row has to keep that order.
 */
import type {
  CommunityGrade,
  CommunityItem,
  CommunityReply,
  CommunityUser,
} from '@/records/community';
import type { Account } from '../records/account';
import type { StoredPost, StoredReply } from '../records/post';
import type { Town } from '../town';
import { memberSeenBy } from './account';
import { wholePost } from './whole';

/** From how many points on a member has a grade. */
const grades: [points: number, grade: CommunityGrade][] = [
  [10_000, 'challenger'],
  [5000, 'master'],
  [2000, 'dia'],
  [1000, 'platinum'],
  [500, 'gold'],
  [100, 'silver'],
  [1, 'bronze'],
];

/** A member as the community names one, with the facts that stand beside the nickname. */
export function writerSeenBy(town: Town, account: Account, viewerId?: string): CommunityUser {
  // Used twice: spread into the result and nested again as the user of the tutor entry.
  const user = memberSeenBy(town, account, viewerId);
  const tutor = town.tutors.get(account.id);
  // A tutor gets no request here. For others the first one is taken, and an empty list leaves
  // request undefined, so requests is then undefined and not an empty list.
  const [request] = tutor ? [] : town.requestsOf(account.id);
  return {
    ...user,
    communityGrade: grades.find(([points]) => account.communityPoint >= points)?.[1],
    eventBranding: account.eventBranding,
    address: account.address,
    tutors: tutor && [{ id: tutor.id, univInfo: tutor.univInfo, univGrade: tutor.univGrade, user }],
    requests: request && [
      {
        id: request.id,
        lessonGrade: request.lessonGrade,
        lessonGradeDepartment: request.lessonGradeDepartment,
      },
    ],
  };
}

/** The row of a board. Only the post's own page tells the replies. */
export function postSeenBy(town: Town, post: StoredPost, viewerId = ''): CommunityItem {
  // What is named here stays out of told and so out of the answer. Since replies is among them,
  // wholePost fills that key with undefined and the row carries just replyCount.
  const { id, userId, seenBy, likedBy, replies, ...told } = post;
  const isLike = likedBy.includes(viewerId);
  return {
    ...wholePost(told),
    communityId: id,
    user: writerSeenBy(town, town.members.get(userId)!, viewerId),
    likeCount: likedBy.length,
    replyCount: replies.length,
    isBest: post.bestAt !== undefined,
    isMyLike: isLike,
    my: {
      isLike,
      isScrap: town.hasMark(town.scraps, viewerId, id),
      isAlarm: town.hasMark(town.postAlarms, viewerId, id),
    },
  };
}

export function replySeenBy(
  town: Town,
  post: StoredPost,
  reply: StoredReply,
  viewerId = '',
): CommunityReply {
  // The writer has to be in town.members still, because writerSeenBy reads account.id unchecked.
  // type and themeId are copied from the post, as the reply is sent without it.
  const { id, userId, likedBy, ...told } = reply;
  return {
    ...told,
    replyId: id,
    communityId: post.id,
    type: post.type,
    themeId: post.themeId,
    user: writerSeenBy(town, town.members.get(userId)!, viewerId),
    likeCount: likedBy.length,
    isMyLike: likedBy.includes(viewerId),
  };
}
