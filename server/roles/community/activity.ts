/*
 * Serves a member's own traces in the community, the notices of a board, the lists of topics and
 * salons, and the alarm switches. The counts in info and the paged lists draw on the same three
 * selections, so they agree with each other. Replies lie inside their posts and are gathered from
 * there. Alarms are marks in one of two stores, picked by the type in the query.
 */
import type { CommunityNotice } from '@/records/community';
import type { Call, Operations } from '../../call';
import { FILES } from '../../http';
import { pageOf } from '../../page';
import { DAY } from '../../records/account';
import { byTime } from '../../records/post';
import type { Town } from '../../town';
import { postSeenBy, replySeenBy, writerSeenBy } from '../../views/post';
import { salons, topics } from './boards';

/**
 * Compared below with a difference of parsed times, so DAY has to be in milliseconds.
 */
const NEWS = 7 * DAY;

const postsBy = (town: Town, userId: string) =>
  town.posts.filter((post) => post.userId === userId).sort(byTime);

/**
 * Each reply travels with its post, because replySeenBy needs both: a post with three replies by
 * the member gives three pairs.
 */
const repliesBy = (town: Town, userId: string) =>
  town.posts
    .all()
    .flatMap((post) => post.replies.map((reply) => ({ post, reply })))
    .filter(({ reply }) => reply.userId === userId)
    .sort((a, b) => byTime(a.reply, b.reply));

/** The latest scrap first. */
const scrapsOf = (town: Town, userId: string) =>
  town.scraps
    .filter((scrap) => scrap.userId === userId)
    .flatMap(({ targetId }) => town.posts.get(targetId) ?? [])
    .reverse();

/**
 * A fixed card that is not a post: it has no communityId and stays marked as new.
 */
const safePlaces: CommunityNotice = {
  noticeType: 'safePlace',
  isNew: true,
  title: '우리 동네 안전한 과외장소를 찾아보세요',
  images: [{ id: 1, fileUrl: `${FILES}banner-3.png` }],
};

/**
 * The fixed card goes last and is left out for tutee and when no type is given.
 */
function noticesOn(town: Town, type: string | undefined): CommunityNotice[] {
  const posts = town.posts.filter((post) => post.type === type && !!post.isNotice).sort(byTime);
  // Reading posts[0] holds up here, since the callback runs only when there is at least one post,
  // and all of them passed the same type filter.
  const cards = posts.map(({ id: communityId, themeId, title, ment, createdAt }) => ({
    communityId,
    type: posts[0].type,
    themeId,
    isNew: Date.now() - Date.parse(createdAt) < NEWS,
    isNotice: true,
    title: title || undefined,
    ment,
    images: [],
  }));
  return type === 'tutee' || !type ? cards : [...cards, safePlaces];
}

/**
 * An unknown member gets user undefined here instead of a refusal.
 */
function info({ town, query }: Call) {
  const account = town.members.get(query.text('userId'));
  return {
    user: account && {
      ...writerSeenBy(town, account, account.id),
      communityPoint: account.communityPoint,
      write: postsBy(town, account.id).length,
      reply: repliesBy(town, account.id).length,
      scrap: scrapsOf(town, account.id).length,
    },
    notices: noticesOn(town, query.text('type')),
    isAlarm: town.hasMark(town.salonAlarms, account?.id, query.text('themeId')),
  };
}

/**
 * The query speaks of isOff while setMark takes whether the mark should stand, hence the negation.
 * A salon is named by salonThemeId, everything else by id.
 */
function setAlarm({ town, query }: Call) {
  const isSalon = query.text('type') === 'salon';
  const target = query.text(isSalon ? 'salonThemeId' : 'id') ?? '';
  const alarms = isSalon ? town.salonAlarms : town.postAlarms;
  town.setMark(alarms, town.member(query.text('userId')).id, target, !query.flag('isOff'));
}

export const activityOperations: Operations = {
  'GET /api/community/info': info,
  'GET /api/community/category': ({ query }) => ({ list: topics[query.text('type') ?? ''] ?? [] }),
  'GET /api/community/theme': ({ town, query }) => {
    // The city lists stay on the server and become isMy: a member in city 15 gets it on the first
    // salon only. Without an address the city counts as 0, which no salon lists.
    const { address } = town.member(query.text('userId'));
    return {
      list: salons.map(({ cityIds, ...salon }) => ({
        ...salon,
        isPopular: salon.isPopular ?? false,
        isMy: cityIds.includes(address?.city?.id ?? 0),
      })),
    };
  },
  'POST /api/community/alarm': setAlarm,
  'GET /api/community/:userId/write': ({ town, query, params: { userId } }) => ({
    list: pageOf(postsBy(town, userId), query.page).map((post) => postSeenBy(town, post, userId)),
  }),
  'GET /api/community/:userId/scrap': ({ town, query, params: { userId } }) => ({
    list: pageOf(scrapsOf(town, userId), query.page).map((post) => postSeenBy(town, post, userId)),
  }),
  'GET /api/community/:userId/reply': ({ town, query, params: { userId } }) => ({
    list: pageOf(repliesBy(town, userId), query.page).map(({ post, reply }) =>
      replySeenBy(town, post, reply, userId),
    ),
  }),
};
