import { navigationRef } from '@/platform/navigation';

import type { BackKey } from './types';

const TIME_TO_RETURN = 200;

const takers: (() => boolean)[] = [];
const replacements: { navigation: unknown }[] = [];

const isField = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

const isPress = (event: KeyboardEvent) =>
  event.key === 'Escape' && !event.isComposing && !event.defaultPrevented;

/** Escape does on a computer what the back key does on a phone, and closes the "keyboard" first. */
function leaveField(event: KeyboardEvent) {
  if (!isPress(event) || !isField(document.activeElement)) return;
  document.activeElement.blur();
  event.preventDefault();
}

function onKeyDown(event: KeyboardEvent) {
  if (!isPress(event)) return;
  if (takers.toReversed().some((take) => take())) return;
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

if (typeof document !== 'undefined') {
  // Fields keep their keys to themselves, so this one must come before them.
  window.addEventListener('keydown', leaveField, true);
  // On the window, after what lies above the pages has had the key.
  window.addEventListener('keydown', onKeyDown);
}

export const backKey = {
  listen(take) {
    takers.push(take);
    return () => {
      const place = takers.indexOf(take);
      if (place >= 0) takers.splice(place, 1);
    };
  },
  replaceBrowserBack(navigation, goBack) {
    const own = { navigation };
    replacements.push(own);
    const stop = navigation.addListener('beforeRemove', (event) => {
      // Of all that closes a page, only the browser's arrow does so within this event.
      if (window.event?.type !== 'popstate') return;
      // A picture over the page goes before the page asks anything.
      if (replacements.findLast((one) => one.navigation === navigation) !== own) return;
      event.preventDefault();
      // A page that stays returns to its place in the browser's history, and only then may move.
      // After a reload the stack doesn't know that place: then it is the next one.
      const timer = setTimeout(() => window.history.forward(), TIME_TO_RETURN);
      const onReturn = () => {
        clearTimeout(timer);
        setTimeout(goBack);
      };
      window.addEventListener('popstate', onReturn, { once: true });
    });
    return () => {
      stop();
      replacements.splice(replacements.indexOf(own), 1);
    };
  },
} satisfies BackKey as BackKey;
