import { addNetworkStateListener, type NetworkStateType } from 'expo-network';

import type { OnNetworkReturn } from './types';

/**
 * Phones tell every change of a network, also of its strength; from Wi-Fi to mobile is a new one.
 */
export const onNetworkReturn = ((handler) => {
  let network: NetworkStateType | undefined;
  const subscription = addNetworkStateListener(({ isConnected, type }) => {
    const before = network;
    network = isConnected ? type : undefined;
    if (network && network !== before) handler();
  });
  return () => subscription.remove();
}) satisfies OnNetworkReturn as OnNetworkReturn;
