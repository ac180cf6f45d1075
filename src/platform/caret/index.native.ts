import type { KeepCaret } from './types';

/** Phones do so by themselves. */
export const keepCaret = (() => {}) satisfies KeepCaret as KeepCaret;
