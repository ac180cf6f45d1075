/*
 * Checks what is sent when a tutor changes the account while another device has changed it, too.
 * The server's present account is stubbed as `now`, and the form started from `opened`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import { wrapper } from '@/testing/wrapper';

import { useTutorEscrowAccount } from './useTutorEscrowAccount';

const opened = { bank: '88', accountNumber: '110', email: 'a@b.kr' };
const now = { bank: '4', accountNumber: '999', email: 'c@d.kr' };

// A new address goes with the bank and number of `now`. A new number '111' takes the bank '88' of
// the form along, as the two belong together, and only the address comes from `now`.
test.each([
  ['another address', { email: 'new@b.kr' }, { ...now, email: 'new@b.kr' }],
  ['another number', { accountNumber: '111' }, { ...now, bank: '88', accountNumber: '111' }],
])('%s leaves the rest as another device has changed it', async (_, change, account) => {
  const answer = { isSuccess: true, account: now };
  jest.spyOn(EscrowTutorApiService, 'getTutorEscrowAccount').mockResolvedValue(answer);
  const register = jest.spyOn(EscrowTutorApiService, 'registerTutorEscrowAccount');
  register.mockResolvedValue({ isSuccess: true });
  const { result } = await renderHook(() => useTutorEscrowAccount({ userId: 7, tutorId: 7 }), {
    wrapper,
  });
  // The form sends all its fields, also the untouched ones; only the comparison with `opened`
  // shows which were changed.
  const written = { ...opened, ...change };
  await act(() => result.current.registerEscrowTutorAccount({ account: written, opened }));
  expect(register).toHaveBeenLastCalledWith({ userId: 7, tutorId: 7, account });
});
