import { navigationRef } from '@/platform/navigation';

import type { BackKey } from './types';

const takers: (() => boolean)[] = [];

const isField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** Escape does on a computer what the back key does on a phone, and closes the "keyboard" first. */
function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  if (isField(document.activeElement)) return document.activeElement.blur();
  if (takers.toReversed().some((take) => take())) return;
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

if (typeof document !== 'undefined') document.addEventListener('keydown', onKeyDown);

export const backKey = {
  listen(take) {
    takers.push(take);
    return () => {
      const place = takers.indexOf(take);
      if (place >= 0) takers.splice(place, 1);
    };
  },
} satisfies BackKey as BackKey;
