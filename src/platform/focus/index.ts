import type { FocusOn } from './types';

export const focusOn = ((view) => {
  const element = view as unknown as HTMLElement | null;
  const before = document.activeElement;
  if (!element || element.contains(before)) return;
  element.focus({ preventScroll: true });
  return () => {
    const isLost = !document.activeElement || document.activeElement === document.body;
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}) satisfies FocusOn as FocusOn;
