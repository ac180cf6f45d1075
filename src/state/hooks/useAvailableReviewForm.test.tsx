/*
 * Checks that the hook keeps its last useful answer while only the class changes, and drops it as
 * soon as the counterpart does. The mocked service allows a note for tutor 101 with class 1 alone,
 * so both later requests come back without any.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { LessonReputationApiService } from '@/services/LessonReputationApiService';
import { wrapper } from '@/testing/wrapper';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { store } from '../store';
import { useAvailableReviewForm } from './useAvailableReviewForm';

test('an answer holds for the classes of one counterpart, and says nothing of the next', async () => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  const ask = jest
    .spyOn(LessonReputationApiService, 'GetAvailableReviewForm')
    .mockImplementation(async (_, tutorId, _request, _offer, classId) => ({
      isSuccess: true,
      consulting_and_demo: tutorId === 101 && classId === 1,
    }));

  const first = { tutorId: 101, classId: 1 };
  const { result, rerender } = await renderHook(
    ({ tutorId, classId }: typeof first) => useAvailableReviewForm(tutorId, '', 5, classId),
    { wrapper, initialProps: first },
  );
  await waitFor(() => expect(result.current.consulting_and_demo).toBe(true));

  // Class 2 brings no note, but the tutor is still 101, so the first answer stays.
  await rerender({ tutorId: 101, classId: 2 });
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  expect(result.current.consulting_and_demo).toBe(true);

  await rerender({ tutorId: 102, classId: 2 });
  // Checked without waiting, because the old answer must be gone before the third request is
  // through.
  expect(result.current).toEqual({});
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(3));
});
