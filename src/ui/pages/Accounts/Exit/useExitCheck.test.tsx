/*
 * Holds back the server's answer to show that useExitPage navigates nowhere until it arrives, and
 * then to the right place. The three rows cover a member who may leave, one whose lessons still
 * run, and a failed request, after which no page opens.
 */
import { act, renderHook } from '@testing-library/react-native';

import { rootNavigation } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { queryClient } from '@/state/queryClient';
import { store } from '@/state/store';
import { wrapper } from '@/testing/wrapper';

import { useExitPage } from './useExitCheck';

/**
 * Calls are recorded without moving anywhere. The page must count as focused, or the hook would
 * drop the late answer.
 */
const navigate = jest.spyOn(rootNavigation, 'navigate').mockImplementation(() => {});
jest.spyOn(rootNavigation, 'isFocused').mockReturnValue(true);

test.each([
  [{ isSuccess: true, canExitState: true }, ['ExitUserSelectReasonPage']],
  [{ isSuccess: true, canExitState: false }, ['ConfirmBottomSheetModal']],
  [{ isSuccess: false, canExitState: false }, []],
])(
  'an answer %j that takes long leads to %j, and nothing is said before',
  async (answer, pages) => {
    jest.clearAllMocks();
    // An answer cached by an earlier row could let the hook navigate without waiting.
    queryClient.clear();
    store.set(LoginUserIDState, '7');
    store.set(LoginUserState, { id: '7', userRole: 'tutee' });
    jest.spyOn(console, 'log').mockImplementation(() => {});
    // The promise runs its executor at once, so this placeholder is replaced before anything can
    // call it.
    let arrive = () => {};
    const late = new Promise<typeof answer>((resolve) => (arrive = () => resolve(answer)));
    jest.spyOn(EscrowUserApiService, 'checkExit').mockReturnValue(late);

    const { result } = await renderHook(useExitPage, { wrapper });
    await act(async () => {
      const done = result.current();
      await pause(1100);
      expect(navigate).not.toHaveBeenCalled();
      arrive();
      await done;
    });
    expect(navigate.mock.calls.map(([name]) => name)).toEqual(pages);
  },
);
