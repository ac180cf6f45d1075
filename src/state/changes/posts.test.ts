/*
 * Checks the changes to posts and replies with the board service replaced by spies and the clock
 * faked, so that the delayed second read can be triggered at will. Post 1 begins with four likes,
 * an alarm and replies 7 and 8. The tests look at the record homes after each answer, and where a
 * later read is planned they move the clock past its three seconds.
 */
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';

import { loadRecords } from '../queries/loadRecords';
import { posts, replies } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { deletePost, deleteReply, likeReply, markPost, replyWritten } from './posts';

const accepted = { isSuccess: true };
const refused = { isSuccess: false };
const detail = jest.spyOn(boards, 'GetDetailData');

beforeEach(() => {
  jest.useFakeTimers();
  // Unless a test says otherwise, a read succeeds but brings no post. deletePost takes just that
  // as proof that the post is gone.
  detail.mockReset().mockResolvedValue(accepted);
  store.set(ResetSessionAtoms);
  posts.put({
    communityId: 1,
    likeCount: 4,
    replyCount: 2,
    my: { isAlarm: true },
    replies: [{ replyId: 7, communityId: 1, likeCount: 0 }, { replyId: 8 }],
  });
});
afterEach(() => jest.useRealTimers());

// Both marks live in the same `my` object, so each change has to spread the old one, or the like
// would wipe out the alarm.
test('a like stays although it was refused, and leaves the other marks alone', async () => {
  jest.spyOn(boards, 'DoGalleryLike').mockResolvedValue(refused);
  await markPost('me', 1, 'isLike', true);
  expect(posts.get(1)).toMatchObject({ likeCount: 5, my: { isLike: true, isAlarm: true } });
  const alarm = jest.spyOn(boards, 'SetGalleryNotification').mockResolvedValue(accepted);
  await markPost('me', 1, 'isAlarm', false);
  // The service asks for the opposite flag: isOn false goes out as isOff true.
  expect(alarm).toHaveBeenCalledWith({ userId: 'me', id: 1, isOff: true });
  expect(posts.get(1)).toMatchObject({ likeCount: 5, my: { isLike: true, isAlarm: false } });
});

test('who likes at the same moment as others learns of them a little later, once', async () => {
  jest.spyOn(boards, 'DoGalleryLike').mockResolvedValue(accepted);
  jest.spyOn(boards, 'DoGalleryReplyLike').mockResolvedValue(accepted);
  await markPost('me', 1, 'isLike', true);
  await likeReply('me', { replyId: 7, communityId: 1 }, true);
  expect(replies.get(7)).toMatchObject({ isMyLike: true, likeCount: 1 });
  detail.mockResolvedValue({ ...accepted, community: { communityId: 1, likeCount: 9 } });
  // Both likes plan a read of post 1, and the second cancels the timer of the first. Ten seconds
  // would be enough for both, yet only one read goes out.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(detail).toHaveBeenCalledTimes(1);
  expect(posts.get(1)).toMatchObject({ likeCount: 9 });
});

test('a new reply stays although an older answer comes after it', async () => {
  // The promise runs its executor at once, so the placeholder is replaced by the real resolve
  // before anyone calls it.
  let answerLate: (answer: object) => void = () => {};
  const late = new Promise<object>((resolve) => (answerLate = resolve));
  const older = loadRecords({ community: posts }, () => late);
  jest.advanceTimersByTime(100);
  const answerOf = (all: object[]) => ({
    ...accepted,
    community: { communityId: 1, replies: all },
  });
  detail.mockResolvedValue(answerOf([{ replyId: 7 }, { replyId: 9 }]));
  await replyWritten('me', 1);
  // This read began before the new reply was reported and answers last, with reply 7 alone. It
  // must not push reply 9 out again.
  answerLate(answerOf([{ replyId: 7 }]));
  await older;
  expect(posts.get(1)?.replies).toHaveLength(2);
});

// Where the deletion itself isn't accepted, the read decides. A success without the post means it
// is gone, one with the post means it was refused, and a failed read proves nothing, so the post
// stays.
test.each([
  ['accepted', accepted, accepted, true],
  ['carried out, though its answer was lost', refused, accepted, true],
  ['refused', refused, { ...accepted, community: { communityId: 1 } }, false],
  ['lost with the line', refused, refused, false],
])('a post whose deletion was %s', async (_, answer, now, isGone) => {
  jest.spyOn(boards, 'DeleteGallery').mockResolvedValue(answer);
  detail.mockResolvedValue(now);
  expect(await deletePost('me', 1)).toMatchObject({ isSuccess: isGone });
  expect(!!posts.get(1)?.isGone).toBe(isGone);
});

test('a reply goes with its count, and not before the server has deleted it', async () => {
  const remove = jest.spyOn(boards, 'DeleteGalleryReply').mockResolvedValue(refused);
  // Reply 7 is still among the post's replies, so the failure is handed back as it came and the
  // count stays at 2.
  expect(await deleteReply('me', 1, 7)).toBe(refused);
  expect(posts.get(1)).toMatchObject({ replyCount: 2 });
  remove.mockResolvedValue(accepted);
  expect(await deleteReply('me', 1, 7)).toEqual(accepted);
  // The new count is the number of replies left, not the old count less one.
  expect(posts.get(1)).toMatchObject({ replyCount: 1, replies: [{ replyId: 8 }] });
  expect(replies.get(7)).toMatchObject({ isGone: true });

  // Somebody has answered meanwhile.
  const reply = { replyId: 9, communityId: 1 };
  // The deletion has planned a read as well, and its answer replaces the list that was worked out
  // here.
  detail.mockResolvedValue({ ...accepted, community: { communityId: 1, replies: [reply] } });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(posts.get(1)).toMatchObject({ replies: [{ replyId: 9 }] });
});
