/*
 * Checks that a class from the server's own answer is shown even without an offer or a state,
 * which the hook demands only of a class that it knows from elsewhere.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { wrapper } from '@/testing/wrapper';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { store } from '../store';
import { useEscrowClass } from './useEscrowClass';

test('a class is shown as the server tells it, also without its state', async () => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'tutor' });
  // An id and a title would not be enough for a held record to be shown.
  jest
    .spyOn(EscrowLessonClassApiService, 'getClassDetail')
    .mockResolvedValue({ isSuccess: true, class_: { id: 5, title: '수학' } });
  const { result } = await renderHook(() => useEscrowClass(5), { wrapper });
  await waitFor(() => expect(result.current.class_?.title).toBe('수학'));
});
