import type { BrowserContext, Page } from '@playwright/test';

/** Set by the page once it can be used. */
export const READY = '[data-testid=home-usable], [data-testid=usable]';

/**
 * Counts the modules that run before the page can be used, by standing between the bundler's `__d`
 * and its definitions.
 */
function countModules(ready: string) {
  let count = 0;
  type Define = (factory: (...args: unknown[]) => void, ...rest: unknown[]) => void;
  let define: Define;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get:
      () =>
      (factory: (...args: unknown[]) => void, ...rest: unknown[]) =>
        define(
          (...args) => {
            count += 1;
            factory(...args);
          },
          ...rest,
        ),
    set: (value: Define) => {
      define = value;
    },
  });
  const observer = new MutationObserver(() => {
    if (!document.querySelector(ready)) return;
    Object.assign(window, { modulesRun: count });
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true });
}

export const watchModules = (context: BrowserContext) => context.addInitScript(countModules, READY);

/** How many modules ran before the page could be used; waits until it can. */
export async function modulesRun(page: Page) {
  await page.locator(READY).waitFor();
  return page.evaluate(() => (window as unknown as { modulesRun: number }).modulesRun);
}
