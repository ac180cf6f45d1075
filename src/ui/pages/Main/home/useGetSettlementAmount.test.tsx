/*
 * Checks that the settlement amount is asked for again when the home regains focus. The fake
 * IndexedDB is imported first, so that it is in place before the other modules load.
 */
import 'fake-indexeddb/auto';

import { act, renderHook } from '@testing-library/react-native';

import { rootNavigation } from '@/platform/navigation';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { wrapper } from '@/testing/wrapper';

import { useGetSettlementAmount } from './useGetSettlementAmount';

test('what a parent has paid meanwhile counts when the home is returned to', async () => {
  // Keeps the listeners instead of registering them, so the test can set off the focus itself. The
  // empty function stands in for the unsubscriber.
  const heard = jest.spyOn(rootNavigation, 'addListener').mockReturnValue(() => {});
  jest.spyOn(rootNavigation, 'isFocused').mockReturnValue(true);
  const answer = { isSuccess: true, isOnEscrowClass: false, waitingSettlementAmount: 0 };
  const ask = jest.spyOn(EscrowUserApiService, 'getSettlementAmount').mockResolvedValue(answer);
  const { result } = await renderHook(
    () => useGetSettlementAmount({ isTutor: true, userId: '7' }),
    { wrapper },
  );
  expect(ask).toHaveBeenCalledTimes(1);

  const paid = { isOnEscrowClass: true, waitingSettlementAmount: 25_500 };
  ask.mockResolvedValue({ isSuccess: true, ...paid });
  // Runs the recorded focus listeners inside act, which lets the second answer reach the hook
  // before the result is read.
  await act(async () =>
    heard.mock.calls.forEach(([event, run]) => event === 'focus' && run({} as never)),
  );
  expect(result.current.settlementAmountData).toEqual(paid);
});
