/*
 * Runs the hooks for the calls to action and for the lesson requests with mocked services, but
 * with the app's own store and query client. Since those are shared, each test starts from an
 * emptied cache, reset session atoms and a freshly signed in tutee. The import on this line comes
 * first because it installs the IndexedDB globals, which have to exist before a module below looks
 * for them.
 */
import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import { rootNavigation } from '@/platform/navigation';
import type { LessonRequest } from '@/records/request';
import type { LoginUser } from '@/records/user';
import { isFullyVerified } from '@/rules/member';
import { CTAApiService } from '@/services/CTAApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { StartApiService } from '@/services/StartApiService';
import { wrapper } from '@/testing/wrapper';

import { MyLessonRequestListState } from '../atoms/lessons';
import { CTAState, LoginUserIDState, LoginUserState } from '../atoms/session';
import { queryClient } from '../queryClient';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { useCTA } from './useCTA';
import { useMyLessonRequests } from './useMyLessonRequests';

const open = <Result,>(hook: () => Result) => renderHook(hook, { wrapper });

/**
 * The id is the same for every role, so a test that signs in again changes nothing but the role.
 */
const signIn = (userRole: LoginUser['userRole']) => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole });
};

// Signing in comes last, so that the reset cannot undo it.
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
  // An empty list counts as one that is held already, so without `force` the service is not asked.
  store.set(CTAState, []);
  await open(() => useCTA());
  expect(list).not.toHaveBeenCalled();

  const { result } = await open(() => useCTA(true));
  expect(result.current).toEqual([{ name: 'tutee' }]);
  // The role is part of the query key, so the change alone brings a new request although the id is
  // still '7'.
  await act(async () => signIn('tutor'));
  expect(result.current).toEqual([{ name: 'tutor' }]);
});

test('the calls to action load anew when the home tab is returned to', async () => {
  // Listeners are recorded instead of registered, so that the test can fire them itself. The
  // function returned takes the place of the one that unsubscribes.
  const heard = jest.spyOn(rootNavigation, 'addListener').mockReturnValue(() => {});
  jest.spyOn(rootNavigation, 'isFocused').mockReturnValue(true);
  const list = jest
    .spyOn(CTAApiService, 'List')
    .mockResolvedValue({ isSuccess: true, list: [{ name: 'before' }] });
  const { result } = await open(() => useCTA(true));

  list.mockResolvedValue({ isSuccess: true, list: [{ name: 'meanwhile' }] });
  // Plays the return to the tab by running just the handlers for `focus`; the hook stays mounted,
  // so no new mount can explain the second request.
  await act(async () =>
    heard.mock.calls.forEach(([event, run]) => event === 'focus' && run({} as never)),
  );
  expect(result.current).toEqual([{ name: 'meanwhile' }]);
});

test('a tutor who reads on the home that the papers are accepted may offer lessons at once', async () => {
  signIn('tutor');
  const user: LoginUser = {
    id: '7',
    userRole: 'tutor',
    isAuth: true,
    tutors: [{ id: '70', authAtOnce: true }],
  };
  const init = jest.spyOn(StartApiService, 'Init').mockResolvedValue({ isSuccess: true, user });
  const list = jest.spyOn(CTAApiService, 'List');
  // Papers that are not accepted yet give no reason to load the user again, hence no call of
  // `Init`.
  list.mockResolvedValue({ isSuccess: true, list: [{ name: 'user_auth_not_completed' }] });
  const home = await open(() => useCTA(true));
  expect(init).not.toHaveBeenCalled();
  await home.unmount();

  // On the second visit the accepted papers make the hook load the user. The one from `Init` has a
  // tutor entry with `authAtOnce`, which the signed in user lacked.
  list.mockResolvedValue({ isSuccess: true, list: [{ name: 'user_auth_completed' }] });
  await open(() => useCTA(true));
  expect(isFullyVerified(store.get(LoginUserState))).toBe(true);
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
  // Request 2 is `not_needed`: the hook returns it, but the shared atom must not hold it.
  expect(store.get(MyLessonRequestListState)).toEqual([requests[0]]);
});
