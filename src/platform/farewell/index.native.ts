/*
 * Does nothing on phones, and merely fills the shared type.
 */
import type { Farewell } from './types';

export const farewell = (() => {}) satisfies Farewell as Farewell;
