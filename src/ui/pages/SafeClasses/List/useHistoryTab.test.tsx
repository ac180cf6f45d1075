/*
 * Runs the hook against mocked services, with a fake IndexedDB in place before the app's modules
 * load, to check when it changes the tab by itself and when it must not.
 */
import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import { EscrowUserApiService as api } from '@/services/EscrowUserApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { wrapper } from '@/testing/wrapper';

import { useHistoryTab } from './useHistoryTab';

test('who is led to running lessons finds the open payments where none runs, and may then look elsewhere', async () => {
  store.set(LoginUserIDState, '7');
  store.set(LoginUserState, { id: '7', userRole: 'parent' });
  jest.spyOn(api, 'getTargetUserList').mockResolvedValue({ isSuccess: true, users: [] });
  jest
    .spyOn(api, 'getClassTransactionWaitingList')
    .mockResolvedValue({ isSuccess: true, transactions: [{ id: 5 }] });
  // Running lessons come back as an empty list, not as a missing one, which is what triggers the
  // switch.
  jest.spyOn(api, 'getClassHistoryList').mockImplementation(async ({ state }) => ({
    isSuccess: true,
    classes: state === 'finished' ? [{ id: 1, state }] : [],
  }));

  const { result } = await renderHook(() => useHistoryTab({ subLanding: 'in_progress' }), {
    wrapper,
  });
  expect(result.current.subTab).toBe('wait_payment');

  // Choosing a tab fetches the classes again, still with none running; the choice must survive
  // that.
  await act(async () => result.current.chooseSubTab('finished'));
  expect(result.current.subTab).toBe('finished');
});
