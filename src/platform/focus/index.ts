import type { FocusOn } from './types';

/** What had the focus before the element that has it. */
let previous: EventTarget | null = null;
if (typeof document !== 'undefined')
  document.addEventListener('focusin', ({ relatedTarget }) => {
    previous = relatedTarget;
  });

export const focusOn = ((view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element) return;
  const { activeElement } = document;
  // A field in the view may have taken the focus by itself.
  const isInside = element.contains(activeElement);
  const before = isInside ? previous : activeElement;
  if (!isInside) element.focus({ preventScroll: true });
  return () => {
    const isLost = !document.activeElement || document.activeElement === document.body;
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}) satisfies FocusOn as FocusOn;
