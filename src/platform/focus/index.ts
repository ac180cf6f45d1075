import type { FocusOn } from './types';

export const focusOn = ((view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
}) satisfies FocusOn as FocusOn;
