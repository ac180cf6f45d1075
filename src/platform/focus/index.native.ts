import type { FocusOn } from './types';

/** Phones do so by themselves: the page beneath is hidden from the screen reader. */
export const focusOn = (() => {}) satisfies FocusOn as FocusOn;
