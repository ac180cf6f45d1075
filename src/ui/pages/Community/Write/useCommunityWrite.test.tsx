import { renderHook } from '@testing-library/react-native';

import type { CommunityItem } from '@/records/community';
import { CommnunityGalleryApiService as boards } from '@/services/CommnunityGalleryApiService';
import { CommnunityMyActivityApiService } from '@/services/CommnunityMyActivityApiService';

import { useCommunityWrite } from './useCommunityWrite';

jest.mock('@/state/session/useLoginUser', () => ({ useLoginUser: () => ({ user: { id: '1' } }) }));

test('a post that arrived on a cut line, and was written on since, stands once', async () => {
  const own: CommunityItem[] = [];
  jest.spyOn(boards, 'SendGalleryWrite').mockImplementation(async (post) => {
    own.push({ ...post, communityId: 7, createdAt: new Date().toISOString() });
    return { isSuccess: false, isUnanswered: true };
  });
  const change = jest.spyOn(boards, 'ModifyGalleryWrite').mockResolvedValue({ isSuccess: true });
  const read = jest.spyOn(CommnunityMyActivityApiService, 'GetMyWrite');
  read.mockResolvedValueOnce({ isSuccess: false });

  const { result } = await renderHook(useCommunityWrite);
  expect(await result.current({ type: 'tutee', ment: '처음' })).toBe(false);
  read.mockResolvedValue({ isSuccess: true, list: own });
  expect(await result.current({ type: 'tutee', ment: '처음부터 끝까지' })).toBe(true);
  expect(own).toHaveLength(1);
  expect(change).toHaveBeenCalledWith(
    expect.objectContaining({ communityId: 7, ment: '처음부터 끝까지' }),
  );
});
