/*
 * The browser reports a return to the network by an event of its own, which runs the handler
 * directly until the returned function removes it.
 */
import type { OnNetworkReturn } from './types';

export const onNetworkReturn = ((handler) => {
  window.addEventListener('online', handler);
  return () => window.removeEventListener('online', handler);
}) satisfies OnNetworkReturn as OnNetworkReturn;
