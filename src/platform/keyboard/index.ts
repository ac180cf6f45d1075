import type { KeyboardAbility } from './types';

/** A browser takes the focus off a field, and shrinks the page, by itself. */
export const keyboard = {
  closeOnTouch: () => {},
  coversPage: false,
} satisfies KeyboardAbility as KeyboardAbility;
