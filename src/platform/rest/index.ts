/*
 * Blocks a resting element with capturing listeners, which run before those of the elements inside
 * it, marks it busy and makes the focused field in it read-only. The cleanup undoes all of this
 * when resting ends or the component unmounts.
 */
import { useLayoutEffect } from 'react';

import type { UseRest } from './types';

function swallow(event: Event) {
  if (event instanceof KeyboardEvent && event.key === 'Tab') return;
  event.preventDefault();
  event.stopPropagation();
}

export const useRest = ((view, isResting) => {
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isResting || !element) return;
    const field = document.activeElement;
    // Not every way of typing sends keys that can be swallowed.
    const isWriting = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
    // A field that was read-only beforehand is left out, or the cleanup would make it writable.
    const isOurs = isWriting && element.contains(field) && !field.readOnly;
    if (isOurs) field.readOnly = true;
    element.ariaBusy = 'true';
    for (const type of ['click', 'keydown']) element.addEventListener(type, swallow, true);
    return () => {
      if (isOurs) field.readOnly = false;
      element.ariaBusy = null;
      for (const type of ['click', 'keydown']) element.removeEventListener(type, swallow, true);
    };
  }, [view, isResting]);
  return isResting ? 'none' : undefined;
}) satisfies UseRest as UseRest;
