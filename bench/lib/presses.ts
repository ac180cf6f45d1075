import type { Page } from '@playwright/test';

interface Watching {
  /** Milliseconds from the last press to the frame that showed a change. */
  pressed?: number;
}

/**
 * Runs in a page. Only what a page says or holds counts as a change: that a button looks pressed,
 * or that a banner moves on, answers nobody.
 */
export function watchPresses() {
  const watching: Watching = {};
  let begin: number | undefined;
  window.addEventListener(
    'pointerup',
    ({ timeStamp }) => {
      begin = timeStamp;
      watching.pressed = undefined;
    },
    { capture: true },
  );
  const observer = new MutationObserver(() => {
    if (begin === undefined) return;
    const from = begin;
    begin = undefined;
    // The frame is painted once what waits behind it runs.
    requestAnimationFrame(() =>
      setTimeout(() => {
        watching.pressed = performance.now() - from;
      }),
    );
  });
  observer.observe(document, {
    subtree: true,
    childList: true,
    characterData: true,
    attributeFilter: ['aria-selected', 'aria-checked', 'aria-expanded', 'aria-label', 'src'],
  });
  Object.assign(window, { watching });
}

/** What the last press took; nothing when no change followed. */
export const pressed = (page: Page) =>
  page.evaluate(() => (window as unknown as { watching: Watching }).watching.pressed);
