import { navigationRef, pageInFront } from '../navigation';

/*
 * Who comes back to a page by keyboard goes on where the page was left.
 */

const TIME_TO_SHOW = 100;
const places = new Map<string, WeakRef<HTMLElement>>();

document.addEventListener('focusin', ({ target }) => {
  const page = pageInFront();
  // A field that takes the focus by itself would bring the keyboard of a phone.
  const isField = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
  if (page && !isField) places.set(page, new WeakRef(target as HTMLElement));
});

navigationRef.addListener('state', () => {
  setTimeout(() => {
    const isLost = !document.activeElement || document.activeElement === document.body;
    if (isLost)
      places
        .get(pageInFront() ?? '')
        ?.deref()
        ?.focus({ preventScroll: true });
  }, TIME_TO_SHOW);
});
