import { getDefaultStore } from 'jotai';

/** The one store of shared state; code outside the screens reads and writes it here. */
export const store = getDefaultStore();
