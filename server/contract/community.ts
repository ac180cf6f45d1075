/*
 * States what the community services must answer about posts, replies, likes, scraps and blocks,
 * in rows of a call, its expected reply, a follow-up and what that must show. Rows that change
 * something first write a post of their own with `post` or `answered`, and then look at it as one
 * member or another, since fields such as `my` and `isBlock` depend on who asks. The helpers learn
 * new ids from the lists and the detail, so they count on the newest post standing first.
 */
import type { CommunityItem, CommunityType } from '@/records/community';
import { findArrivedPost } from '@/rules/post';
import { CommnunityApiService } from '@/services/CommnunityApiService';
import { CommnunityGalleryApiService as Gallery } from '@/services/CommnunityGalleryApiService';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';
import { UserApiService } from '@/services/UserApiService';
import { done, doyun, fileData, gorae, minji, seojun, some, text, type Rows } from './rows';

/**
 * Fetches the first page only; `more` adds filters and, being spread last, could also replace the
 * page.
 */
const page = (type: CommunityType, userId: string, more = {}) =>
  Gallery.GetGalleryList({ type, userId, page: 1, ...more });
/**
 * A title that is not on the first page ends in a TypeError here, before the row's own call is
 * made.
 */
const titled = async (type: CommunityType, title: string) =>
  (await page(type, minji)).list!.find((post) => post.title === title)!.communityId!;
const first = async (type: CommunityType, userId: string) => (await page(type, userId)).list![0];
const seen = async (userId: string, id: number) => Gallery.GetDetailData({ userId, id });

/** A new post of 고래밥, by its id. */
async function post(more: CommunityItem = {}) {
  // `as const` keeps the type from widening to string, which the request would not accept.
  const written = { user: { id: gorae }, type: 'tutee' as const, title: '새 글', ment: '안녕' };
  // `more` comes last and can replace the type, so a row can write to a salon with `{ type:
  // 'salon', themeId: 4 }`.
  await Gallery.SendGalleryWrite({ ...written, images: [{ fileData }], ...more });
  // Looks in the list of the type that was really written, where the new post must be at the top.
  return (await first(more.type ?? 'tutee', gorae)).communityId!;
}
/** The same with a reply of 민지쌤. */
async function answered() {
  const communityId = await post();
  const reply = { user: { id: minji }, communityId, ment: '반가워요' };
  // The second time is what a browser does by itself when a line breaks.
  for (const sent of [reply, reply]) await Gallery.SendGalleryReply(sent);
  const { community } = await seen(minji, communityId);
  // The first reply is the only one: although it was sent twice, `SendGalleryReply` below expects
  // a `replyCount` of 1.
  return { communityId, replyId: community!.replies![0].replyId! };
}

/**
 * An id that no post has, 1 in `GetDetailData`, is a success without a `community`, not an error.
 * The empty `categories` beside `isBest` must not filter everything out. The four posts of
 * `GetMyWrite` agree with `write: 4` in `GetMyInfo` and fit on one page, so the second is empty.
 */
export const community: Rows<
  typeof CommnunityApiService & typeof Gallery & typeof CommnunityMyActivityApiService
> = {
  GetMyInfo: [
    () => CommnunityApiService.GetMyInfo({ userId: minji, type: 'tutor' }),
    {
      user: { nickname: '민지쌤', communityGrade: 'platinum', communityPoint: 1250, write: 4 },
      notices: [{ isNotice: true, isNew: true, title: text }, { noticeType: 'safePlace' }],
      isAlarm: false,
    },
    () => CommnunityApiService.GetMyInfo({ userId: seojun, type: 'salon', themeId: 1 }),
    { isAlarm: true },
  ],
  GetCategoryList: [
    () => Gallery.GetCategoryList('mentoring'),
    { list: some({ name: '문제질문', placeholder: text }) },
  ],
  GetGalleryList: [
    () => page('tutor', minji, { categories: [1], subjects: ['201'], grades: [7] }),
    { list: [{ title: text, user: { nickname: '서윤쌤', tutors: [{ univInfo: {} }] } }] },
    () => page('tutor', minji, { isBest: true, categories: [] }),
    { list: some({ isBest: true, bestTitle: text }) },
  ],
  GetDetailData: [
    async () => seen(minji, await titled('tutor', '오늘 학생이 그려준 그림 🥹')),
    { community: { images: [{ fileUrl: text }], replies: [{ user: {} }, {}], my: {} } },
    () => seen(minji, 1),
    { isSuccess: true, community: undefined },
  ],
  SendGalleryWrite: [
    async () => seen(gorae, await post()),
    {
      community: {
        title: '새 글',
        images: [{ id: expect.any(Number), fileUrl: expect.stringMatching(/^http/) }],
        my: { isAlarm: true, isLike: false },
      },
    },
    async ({ community: sent }) => {
      const { list } = await CommnunityMyActivityApiService.GetMyWrite(gorae, 1);
      // The images are put back into the form they had before sending, as file data without an
      // address; the post must be recognised in the list all the same.
      return { found: findArrivedPost(list!, { ...sent, images: [{ fileData }] }) };
    },
    { found: { title: '새 글' } },
  ],
  ModifyGalleryWrite: [
    async () => {
      // Only `ment` is sent with the change, so the follow-up shows that theme, title and image
      // are kept when they are left out. The salon type makes the theme part of that check.
      const communityId = await post({ type: 'salon', themeId: 4 });
      return Gallery.ModifyGalleryWrite({ user: { id: gorae }, communityId, ment: '수정' });
    },
    done,
    () => first('salon', gorae),
    { themeId: 4, title: '새 글', ment: '수정', images: [{}] },
  ],
  DeleteGallery: [
    async () => Gallery.DeleteGallery(await post(), gorae),
    done,
    () => first('tutee', gorae),
    { title: expect.not.stringMatching('새 글') },
  ],
  GetSalonList: [
    () => Gallery.GetSalonList(seojun),
    { list: some({ id: 1, title: text, isMy: true, isPopular: true, count: expect.any(Number) }) },
  ],
  DoGalleryLike: [
    async () => Gallery.DoGalleryLike({ userId: minji, id: await post(), isLike: true }),
    done,
    async () => {
      // The id is taken out to ask for the likers, and the rest is kept for comparison. The post
      // is read as `minji`, who liked it, so `my.isLike` must be true, while the likers are asked
      // for by another member.
      const { communityId, ...shown } = await first('tutee', minji);
      return { ...shown, likers: await Gallery.GetGalleryLikeList(communityId!, gorae) };
    },
    { likeCount: 1, my: { isLike: true }, likers: { list: [{ nickname: '민지쌤' }] } },
  ],
  DoGalleryScrap: [
    async () => Gallery.DoGalleryScrap({ userId: doyun, id: await post(), isScrap: true }),
    done,
    () => CommnunityMyActivityApiService.GetMyScrap(doyun, 1),
    { list: [{ title: '새 글', my: { isScrap: true } }] },
  ],
  SetGalleryNotification: [
    () =>
      Gallery.SetGalleryNotification({
        userId: seojun,
        isOff: true,
        type: 'salon',
        salonThemeId: 1,
      }),
    done,
    () => CommnunityApiService.GetMyInfo({ userId: seojun, type: 'salon', themeId: 1 }),
    { isAlarm: false },
  ],
  SendGalleryReply: [
    async () => seen(gorae, (await answered()).communityId),
    { community: { replyCount: 1, replies: [{ ment: '반가워요', user: { id: minji } }] } },
    async () => ({
      own: await CommnunityMyActivityApiService.GetMyReply(minji, 1),
      notices: await UserApiService.GetUserNoticeList(gorae),
    }),
    { own: { list: some({ type: 'tutee' }) }, notices: { list: some({ title: '새 댓글' }) } },
  ],
  ModifyGalleryReply: [
    async () => {
      const { communityId, replyId } = await answered();
      const reply = { user: { id: minji }, communityId, replyId, images: [{ fileData }] };
      // The text is emptied while a picture is added, so a reply that consists of a picture alone
      // must be accepted.
      await Gallery.ModifyGalleryReply({ ...reply, ment: '' });
      return seen(gorae, communityId);
    },
    { community: { replies: [{ ment: '', images: [{ fileUrl: text }] }] } },
  ],
  DeleteGalleryReply: [
    async () => Gallery.DeleteGalleryReply((await answered()).replyId, minji),
    done,
    () => first('tutee', gorae),
    { replyCount: 0 },
  ],
  DoGalleryReplyLike: [
    async () => {
      const { replyId: id } = await answered();
      await Gallery.DoGalleryReplyLike({ userId: gorae, id, isLike: true });
      // The like comes from one member and the list is read by the other, so it must hold for more
      // than the one who liked.
      return Gallery.GetReplyLikeList(id, minji);
    },
    { list: [{ nickname: '고래밥' }] },
  ],
  GetReplyLikeList: [
    async () => {
      const { replyId: id, communityId } = await answered();
      await Gallery.DoGalleryReplyLike({ userId: gorae, id, isLike: true });
      // Set after the like, which must stay in the list but be marked: for `minji` the other
      // member has `isBlock`, and the follow-up, asked as `gorae`, sees `isBlockedMe` on the same
      // pair.
      await UserApiService.DoBlock({ userId: minji, targetUserId: gorae, state: true });
      // `communityId` is added to the reply only to hand it to the follow-up, which opens the same
      // post from the other side.
      return { ...(await Gallery.GetReplyLikeList(id, minji)), communityId };
    },
    { list: [{ id: gorae, isBlock: true, isBlockedMe: false }] },
    ({ communityId }) => seen(gorae, communityId),
    { community: { replies: [{ user: { id: minji, isBlock: false, isBlockedMe: true } }] } },
  ],
  GetMyWrite: [
    () => CommnunityMyActivityApiService.GetMyWrite(minji, 1),
    { list: [{ user: { id: minji } }, {}, {}, {}] },
    () => CommnunityMyActivityApiService.GetMyWrite(minji, 2),
    { list: [] },
  ],
};
