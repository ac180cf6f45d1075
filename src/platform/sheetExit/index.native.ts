/*
 * Does nothing, so callers need not ask which platform they run on.
 */
import type { AnimateExit } from './types';

export const animateExit = (() => {}) satisfies AnimateExit as AnimateExit;
