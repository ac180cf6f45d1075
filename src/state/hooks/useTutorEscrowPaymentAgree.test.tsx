/*
 * Runs the consent hook for user 101 against a mocked service and checks how often the server is
 * asked, whether the callback runs and what the success flag says.
 */
import { act, renderHook } from '@testing-library/react-native';

import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import { wrapper } from '@/testing/wrapper';

import { useTutorEscrowPaymentAgree } from './useTutorEscrowPaymentAgree';

test.each([
  ['an accepted', true, '101', 1, 1],
  ['a refused', false, '101', 1, 0],
  ['nobody’s', true, undefined, 0, 0],
])('%s consent to safe payment', async (_, isSuccess, tutorId, calls, remembered) => {
  const agree = jest.spyOn(EscrowTutorApiService, 'agreeEscrowPayment');
  // The spy stays on the shared service object, so the reset also clears the calls that the row
  // before has counted.
  agree.mockReset().mockResolvedValue({ isSuccess });
  const onAccepted = jest.fn();
  const { result } = await renderHook(() => useTutorEscrowPaymentAgree('101', tutorId), {
    wrapper,
  });
  await act(() => result.current.agreeEscrowPayment(onAccepted));
  expect(agree).toHaveBeenCalledTimes(calls);
  expect(onAccepted).toHaveBeenCalledTimes(remembered);
  expect(result.current.EscrowPaymentAgreeChangeSuccess).toBe(remembered === 1);
});
