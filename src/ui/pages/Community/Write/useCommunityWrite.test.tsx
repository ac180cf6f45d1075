/*
 * Runs `useCommunityWrite` against spied services to check the two cases in which a post could be
 * doubled or overwritten. The first test loses the answer to a new post and writes again; the
 * second changes a post that has become different on the server meanwhile. Both look at what is
 * returned and at what reaches `ModifyGalleryWrite`.
 */
import { renderHook } from '@testing-library/react-native';

import type { CommunityItem } from '@/records/community';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';

import { unchangedPost } from './postForm';
import { useCommunityWrite } from './useCommunityWrite';

// The hook takes its user id from here, and needs no real session.
jest.mock('@/state/session/useLoginUser', () => ({ useLoginUser: () => ({ user: { id: '1' } }) }));

test('a post that arrived on a cut line, and was written on since, stands once', async () => {
  // Plays the server's list: what is sent lands here, even though the answer says that none came.
  const own: CommunityItem[] = [];
  jest.spyOn(boards, 'SendGalleryWrite').mockImplementation(async (post) => {
    own.push({ ...post, communityId: 7, createdAt: new Date().toISOString() });
    return { isSuccess: false, isUnanswered: true };
  });
  const change = jest.spyOn(boards, 'ModifyGalleryWrite').mockResolvedValue({ isSuccess: true });
  const read = jest.spyOn(CommnunityMyActivityApiService, 'GetMyWrite');
  // Only the first look for the lost post fails, so the hook cannot tell that it arrived and gives
  // false.
  read.mockResolvedValueOnce({ isSuccess: false });

  const { result } = await renderHook(useCommunityWrite);
  expect(await result.current({ type: 'tutee', ment: '처음' })).toBe(false);
  // From now on the list can be read. The second write finds the first text under id 7 and changes
  // that post, so `own` still holds one.
  read.mockResolvedValue({ isSuccess: true, list: own });
  expect(await result.current({ type: 'tutee', ment: '처음부터 끝까지' })).toBe(true);
  expect(own).toHaveLength(1);
  expect(change).toHaveBeenCalledWith(
    expect.objectContaining({ communityId: 7, ment: '처음부터 끝까지' }),
  );
});

test('a change leaves what another device has rewritten since', async () => {
  const post: CommunityItem = { communityId: 7, type: 'tutee', title: '급식', ment: '맛있다' };
  // The baseline is taken before the other device writes, so only the title differs from it in
  // `written`.
  const opened = unchangedPost(post, 'tutee');
  const read = jest.spyOn(boards, 'GetDetailData');
  read.mockResolvedValue({ isSuccess: true, community: { ...post, ment: '맛있어졌다' } });
  const change = jest.spyOn(boards, 'ModifyGalleryWrite').mockResolvedValue({ isSuccess: true });
  // The count below is to cover this test alone, and the spied method is the same as in the first
  // one.
  change.mockClear();

  const { result } = await renderHook(useCommunityWrite);
  const written = { ...opened, communityId: 7, title: '오늘의 급식' };
  expect(await result.current(written, opened)).toBe(true);
  // The title is the one written here, while the text is the newer one from the server, because it
  // was not touched in this form.
  expect(change).toHaveBeenLastCalledWith(
    expect.objectContaining({ communityId: 7, title: '오늘의 급식', ment: '맛있어졌다' }),
  );
  // Unread, it would be overwritten.
  read.mockResolvedValue({ isSuccess: false, isUnanswered: true });
  // When the current post cannot be read there is nothing to merge with, so the hook gives false
  // and sends nothing; the count stays at one.
  expect(await result.current(written, opened)).toBe(false);
  expect(change).toHaveBeenCalledTimes(1);
});
