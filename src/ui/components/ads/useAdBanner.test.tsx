/*
 * Checks how often the hook loads banners and what becomes of a late answer. The service is
 * replaced by a mock, and the shared store and query cache are reset before each test, because
 * both outlive a rendered hook.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { AdBanner } from '@/records/banner';
import { UserApiService } from '@/services/UserApiService';
import { AdBannerListState, LoginUserIDState } from '@/state/atoms/session';
import { queryClient } from '@/state/queryClient';
import { ResetSessionAtoms } from '@/state/sharedAtom';
import { store } from '@/state/store';
import { wrapper } from '@/testing/wrapper';

import { useAdBanner } from './useAdBanner';

const open = () => renderHook(() => useAdBanner('7', 'tutee'), { wrapper });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  queryClient.clear();
  store.set(ResetSessionAtoms);
  // Set after the reset, so that the hook starts with a logged-in member.
  store.set(LoginUserIDState, '7');
});

test.each([
  ['without banners', { isSuccess: true, chatList: [], mainList: [], rankingList: [] }],
  ['of failure', { isSuccess: false }],
])('an answer %s loads no banners again', async (_, answer) => {
  const load = jest.spyOn(UserApiService, 'GetAdBanner').mockResolvedValue(answer);
  // Spying again on a method that is already spied on returns the same mock, so the calls of the
  // previous case have to be cleared.
  load.mockClear();
  await open();
  // On mount both effects of the hook ask for banners, yet there must be one request, and the
  // answer must not start another.
  expect(load).toHaveBeenCalledTimes(1);
});

test('banners that arrive after a logout do not greet the next member', async () => {
  // Keeps the resolver, so that the test can log the member out while the request is still open.
  let answer!: (result: Awaited<ReturnType<typeof UserApiService.GetAdBanner>>) => void;
  jest
    .spyOn(UserApiService, 'GetAdBanner')
    .mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  await open();
  await act(async () => store.set(LoginUserIDState, undefined));
  const banner = { mainTitle: '학생 이벤트' } as AdBanner;
  await act(async () => answer({ isSuccess: true, mainList: [banner] }));
  expect(store.get(AdBannerListState).mainList).toEqual([]);
});
