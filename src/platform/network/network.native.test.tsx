/*
 * Plays a row of network states to the phone's listener and counts the handler's calls for each.
 * Only the subscription is mocked; the network types stay the real ones.
 */
import { addNetworkStateListener, NetworkStateType } from 'expo-network';

import { onNetworkReturn } from '.';

jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  addNetworkStateListener: jest.fn(),
}));

test('a phone tells of a network that is back or new, not of one that stays', () => {
  const remove = jest.fn();
  jest.mocked(addNetworkStateListener).mockReturnValue({ remove });
  const handler = jest.fn();
  const stop = onNetworkReturn(handler);
  const [tell] = jest.mocked(addNetworkStateListener).mock.calls[0];
  const { NONE, WIFI, CELLULAR } = NetworkStateType;
  const calls = [WIFI, WIFI, NONE, WIFI, CELLULAR, CELLULAR].map((type) => {
    handler.mockClear();
    tell({ type, isConnected: type !== NONE });
    return handler.mock.calls.length;
  });
  // The first WIFI is new, the second is not. NONE calls nobody but clears what was remembered, so
  // the WIFI after it counts again. CELLULAR differs from WIFI and counts once.
  expect(calls).toEqual([1, 0, 0, 1, 1, 0]);
  stop();
  expect(remove).toHaveBeenCalled();
});
