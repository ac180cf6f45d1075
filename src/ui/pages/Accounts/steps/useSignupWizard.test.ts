/*
 * Mounts the wizard hook and reads the shared store to see what its opening effect wrote.
 */
import { renderHook } from '@testing-library/react-native';

import { LoginUserIDState, SignupDataState } from '@/state/atoms/session';
import { store } from '@/state/store';

import { useSignupWizard } from './useSignupWizard';

// Only the id is set, no user record, so the hook must take `beforeUserId` from the id alone.
test('a second account names the first, also while its member still loads', async () => {
  store.set(LoginUserIDState, '7');
  await renderHook(() => useSignupWizard({ userRole: 'tutor', addOtherAccount: true }));
  expect(store.get(SignupDataState)).toMatchObject({ userRole: 'tutor', beforeUserId: '7' });
});
