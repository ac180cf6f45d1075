/*
 * Checks that two users of `useMyLessonRequests` with the same tutor id work on one list. It goes
 * through a first load, a refused reload and a local change, and expects both to show the same
 * after each.
 */
import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { wrapper } from '@/testing/wrapper';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { store } from '../store';
import { useMyLessonRequests } from './useMyLessonRequests';

test('all who show the requests beside a tutor have them, also after a failure', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // A parent and not a tutor: for a tutor the hook would call `GetMyRequests` and give no list
  // with a tutor.
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  const requests = [{ id: 1 }, { id: 2, requirementState: 'not_needed' }] as LessonRequest[];
  const load = jest
    .spyOn(LessonRequestApiService, 'GetMyRequestWithTutor')
    .mockResolvedValue({ isSuccess: true, requests });

  // The same tutor id gives the same query key, which is why two hooks make a single request.
  const { result } = await renderHook(
    () => [useMyLessonRequests(true, 5), useMyLessonRequests(true, 5)] as const,
    { wrapper },
  );
  const shown = () => result.current.map((one) => one.allLessonRequestsWithTutor);
  expect(shown()).toEqual([requests, requests]);
  expect(load).toHaveBeenCalledTimes(1);

  // The refused reload must leave the two requests that came before in place.
  load.mockResolvedValue({ isSuccess: false });
  await act(async () => void (await result.current[0].refetch()));
  expect(shown()).toEqual([requests, requests]);

  await act(async () => {
    // Set through the first hook alone, yet the second one has to lose request 1 as well.
    result.current[0].setAllLessonRequestsWithTutor((held) => held?.slice(1));
  });
  expect(shown()).toEqual([[requests[1]], [requests[1]]]);
});
