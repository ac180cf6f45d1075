/*
 * Serves community posts: listing, reading, writing, changing, removing, likes and scraps. postOf
 * turns an unknown id into a refusal and ownPost adds the check of the writer, which changes and
 * removals go through. What is sent passes through writtenIn, which copies a fixed set of fields,
 * so view counts, likes and replies are not taken from the body. The like helpers need only a
 * likedBy list, which lets replies share them.
 */
import type { CommunityItem, UploadFile } from '@/records/community';
import { sameId, type Id } from '@/utils/ids';
import { Refusal, type Call, type Operations } from '../../call';
import type { Query } from '../../http';
import { pageOf } from '../../page';
import type { Account } from '../../records/account';
import { byTime, isRepeated, type StoredPost, type WrittenPost } from '../../records/post';
import type { Town } from '../../town';
import { isFullyAuthenticated } from '../../views/account';
import { postSeenBy, replySeenBy, writerSeenBy } from '../../views/post';
import { mentions, oneOf } from '../lesson/search';

export function postOf(town: Town, id: Id | undefined): StoredPost {
  const post = town.posts.get(id);
  if (!post) throw new Refusal('삭제되거나 없는 게시물입니다.');
  return post;
}

/**
 * The post is looked up first, so a missing post is told apart from one that somebody else wrote.
 */
function ownPost(town: Town, id: Id | undefined, userId: Id | undefined) {
  const post = postOf(town, id);
  if (!sameId(post.userId, userId)) throw new Refusal('내가 쓴 글이 아니에요.');
  return post;
}

/** Some posts are for tutors who have proven who they are. */
const isFor = (reader: Account | undefined, { authOnly, userId }: StoredPost) =>
  !authOnly ||
  userId === reader?.id ||
  (reader?.userRole === 'tutor' && isFullyAuthenticated(reader));

/**
 * Without wanted ids everything fits; otherwise one mark that oneOf accepts is enough. A post
 * without marks fails as soon as a filter is given.
 */
const fits = (query: Query, name: string, marks: { id: Id }[] = []) =>
  !query.list(name).length || marks.some(({ id }) => oneOf(query.list(name), id));

function list({ town, query }: Call) {
  const reader = town.members.get(query.text('userId'));
  // An id of zero or less stands for any topic and switches the category filter off, even beside
  // other ids: 0 and 3 together filter nothing.
  const isAnyTopic = query.list('categories').some((id) => Number(id) <= 0);
  const themeId = query.number('themeId');
  // Posts the reader may not see are dropped before the page is cut, so they leave no gaps in it.
  const found = town.posts
    .filter(
      (post) =>
        post.type === query.text('type') &&
        (themeId === undefined || post.themeId === themeId) &&
        (!query.flag('isBest') || post.bestAt !== undefined) &&
        (isAnyTopic || fits(query, 'categories', post.categories)) &&
        fits(query, 'subjects', post.subjects) &&
        fits(query, 'grades', post.grades) &&
        mentions(query.text('keyword'), post.title, post.ment) &&
        isFor(reader, post),
    )
    .sort(byTime);
  return { list: pageOf(found, query.page).map((post) => postSeenBy(town, post, reader?.id)) };
}

function detail({ town, query }: Call) {
  const reader = town.members.get(query.text('userId'));
  const post = town.posts.get(query.text('id'));
  // A missing post and one that is not for this reader give the same answer, and neither counts as
  // a view.
  if (!post || !isFor(reader, post)) return { community: undefined };
  // Each member counts once, however often they return, and a reader without an account is not
  // counted. The count is raised before the view of the post is built.
  if (reader && !post.seenBy.includes(reader.id)) {
    post.seenBy.push(reader.id);
    post.viewCount++;
  }
  const replies = post.replies.map((reply) => replySeenBy(town, post, reply, reader?.id));
  return { community: { ...postSeenBy(town, post, reader?.id), replies } };
}

/**
 * A photo keeps the id it came with and only one without an id gets a new one, so photos sent back
 * in a change are not renumbered.
 */
export const keepPhotos = (town: Town, photos: UploadFile[] = []): UploadFile[] =>
  photos.map((photo) => ({ ...town.keepPicture(photo), id: photo.id ?? town.nextId() }));

/* prettier-ignore */
const written = [
  'type', 'themeId', 'title', 'ment', 'categories', 'subjects', 'grades', 'authOnly',
] as const;

/** Only what is there: a change leaves the rest as it was. */
const writtenIn = (town: Town, post: CommunityItem): WrittenPost => ({
  ...Object.fromEntries(
    written.filter((fact) => post[fact] != null).map((fact) => [fact, post[fact]]),
  ),
  ...(post.images && { images: keepPhotos(town, post.images) }),
});

function write({ town, body }: Call) {
  const post = body<CommunityItem>('community');
  const author = town.member(post.user?.id);
  // A repeat ends without a refusal, so whoever sends again after a lost answer sees the same
  // success.
  if (town.posts.find((held) => held.type === post.type && isRepeated(held, post))) return;
  // The order of the fields decides who wins. Images and categories are defaults that the body may
  // replace, and a null there leaves the default standing. From id onward the values come after
  // writtenIn and hold whatever was sent.
  const { id } = town.posts.add({
    images: [],
    categories: [],
    isNotice: false,
    ...writtenIn(town, post),
    id: town.nextId(),
    userId: author.id,
    createdAt: new Date().toISOString(),
    viewCount: 0,
    seenBy: [],
    likedBy: [],
    replies: [],
  });
  // The writer listens to the new post from the start; tellListeners reads these marks when a
  // reply comes in.
  town.setMark(town.postAlarms, author.id, id, true);
}

function remove({ town, query }: Call) {
  const post = ownPost(town, query.text('id'), query.text('userId'));
  // One reply or one like is enough to keep the post, and the writer's own count as well.
  if (post.replies.length || post.likedBy.length) {
    throw new Refusal('댓글 또는 좋아요를 받은 글은 삭제할 수 없습니다.');
  }
  // A scrap may outlive its post; scrapsOf passes over a target that is gone.
  town.posts.remove(post.id);
}

/** A like of a post or of a reply. */
export function setLike(liked: { likedBy: string[] }, { town, query }: Call) {
  const { id } = town.member(query.text('userId'));
  // Taking the member out first keeps them from standing in the list twice. With likedBy a, b,
  // another like by a gives b, a, and taking back a like that was never given changes nothing.
  const others = liked.likedBy.filter((userId) => userId !== id);
  liked.likedBy = query.flag('isLike') ? [...others, id] : others;
}

/**
 * The assertion relies on each member who liked still having an account.
 */
export const likersOf = ({ likedBy }: { likedBy: string[] }, { town, query }: Call) => ({
  list: likedBy.map((id) => writerSeenBy(town, town.members.get(id)!, query.text('userId'))),
});

export const postOperations: Operations = {
  'GET /api/community': (call) => (call.query.text('id') ? detail(call) : list(call)),
  'POST /api/community': write,
  'PATCH /api/community': ({ town, body }) => {
    const post = body<CommunityItem>('community');
    // Arguments are worked out from left to right, so ownPost refuses before writtenIn keeps a
    // picture. An empty images list clears the photos, while leaving images out keeps them.
    Object.assign(ownPost(town, post.communityId, post.user?.id), writtenIn(town, post));
  },
  'DELETE /api/community': remove,
  'POST /api/community/like': (call) => setLike(postOf(call.town, call.query.text('id')), call),
  'GET /api/community/like': (call) => likersOf(postOf(call.town, call.query.text('id')), call),
  'POST /api/community/scrap': ({ town, query }) =>
    town.setMark(
      town.scraps,
      town.member(query.text('userId')).id,
      postOf(town, query.text('id')).id,
      query.flag('isScrap'),
    ),
};
