import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import type { LearningContentFile } from '@/records/learningContent';
import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';
import { CTAApiService } from '@/services/CTAApiService';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { wrapper } from '@/testing/wrapper';

import { CTAState, LoginUserIDState, LoginUserState, MyLessonRequestListState } from '../atoms';
import { queryClient } from '../queryClient';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { useBookmarkLearningContent } from './useBookmarkLearningContent';
import { useCTA } from './useCTA';
import { useMyLearningContentCash } from './useMyLearningContentCash';
import { useMyLessonRequests } from './useMyLessonRequests';

const open = <Result,>(hook: () => Result) => renderHook(hook, { wrapper });

const signIn = (userRole: LoginUser['userRole']) => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole });
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  queryClient.clear();
  store.set(ResetSessionAtoms);
  signIn('tutee');
});

test('the calls to action load at once when forced, and again for another role', async () => {
  const list = jest.spyOn(CTAApiService, 'List').mockImplementation(async ({ userRole }) => ({
    isSuccess: true,
    list: [{ name: String(userRole) }],
  }));
  store.set(CTAState, []);
  await open(() => useCTA());
  expect(list).not.toHaveBeenCalled();

  const { result } = await open(() => useCTA(true));
  expect(result.current[0]).toEqual([{ name: 'tutee' }]);
  await act(async () => signIn('tutor'));
  expect(result.current[0]).toEqual([{ name: 'tutor' }]);
});

test('an empty purse is known', async () => {
  const load = jest
    .spyOn(LearningContentCashApiService, 'GetMyCash')
    .mockResolvedValue({ isSuccess: true, myCash: 0 } as never);
  const { result } = await open(() => useMyLearningContentCash());
  expect(result.current.myCash).toBe(0);
  await open(() => useMyLearningContentCash());
  expect(load).toHaveBeenCalledTimes(1);
});

test('beside a tutor a parent has all requests, but shares the open ones alone', async () => {
  signIn('parent');
  const requests = [
    { id: 1, requirementState: 'needed' },
    { id: 2, requirementState: 'not_needed' },
  ] as LessonRequest[];
  jest
    .spyOn(LessonRequestApiService, 'GetMyRequestWithTutor')
    .mockResolvedValue({ isSuccess: true, requests } as never);
  const { result } = await open(() => useMyLessonRequests(true, 5));
  expect(result.current.allLessonRequestsWithTutor).toEqual(requests);
  expect(store.get(MyLessonRequestListState)).toEqual([requests[0]]);
});

test('bookmarks keep a local change for the next screen, and load anew for chosen categories', async () => {
  const load = jest
    .spyOn(LearningContentApiService, 'GetMyContents')
    .mockImplementation(async ({ page }) => ({
      isSuccess: true,
      list: page === 1 ? ([{ id: 1 }, { id: 2 }] as LearningContentFile[]) : [],
    }));
  const first = await open(() => useBookmarkLearningContent());
  await act(async () => {
    first.result.current.Remove(1);
    first.result.current.Add({ id: 3 } as LearningContentFile);
  });
  await first.unmount();

  const { result } = await open(() => useBookmarkLearningContent());
  expect(result.current.list).toEqual([{ id: 2 }, { id: 3, userFile: { isBookmark: true } }]);
  expect(load).toHaveBeenCalledTimes(1);

  await act(async () => result.current.setSearchFilter({ categories: [{ id: 3 }, { id: 5 }] }));
  expect(load.mock.lastCall![0]).toMatchObject({ page: 1, categories: [3, 5] });

  load.mockResolvedValue({ isSuccess: false });
  await act(async () => void (await result.current.fetchNextPage()));
  expect(result.current.list).toHaveLength(2);
});
