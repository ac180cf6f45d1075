import type { OnNetworkReturn } from './types';

/** Phones say so only to a module that the app does not have yet: who waits tries again by itself. */
export const onNetworkReturn = (() => () => {}) satisfies OnNetworkReturn as OnNetworkReturn;
