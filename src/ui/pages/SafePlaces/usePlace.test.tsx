/*
 * Checks what `usePlace` reports when a place can't be had: a refusal with the server's words, one
 * with the general message, or a failure without any.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { LessonApiService } from '@/services/LessonApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { wrapper } from '@/testing/wrapper';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { usePlace } from './usePlace';

test.each([
  ['refused for a reason', { systemMessage: '장소를 찾을 수 없어요.' }, '장소를 찾을 수 없어요.'],
  ['refused without one', {}, API_CALL_NOT_SUCCESS_MESSAGE],
  ['not answered', { isUnanswered: true }, undefined],
])('a place that is %s', async (name, answer, refusal) => {
  // Without a logged-in user the query stays disabled and would never fail.
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutee' });
  jest
    .spyOn(LessonApiService, 'GetSafeTutoringPlaceDetail')
    .mockResolvedValue({ isSuccess: false, ...answer });
  // The case name serves as the place id, which gives each case a query key of its own.
  const { result } = await renderHook(() => usePlace(name), { wrapper });
  await waitFor(() => expect(result.current.missing?.hasFailed).toBe(true));
  expect(result.current.missing?.refusal).toBe(refusal);
});
