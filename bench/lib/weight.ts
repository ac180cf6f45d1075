import type { BrowserContext, Page } from '@playwright/test';

/** Set by the page once it can be used. */
export const READY = '[data-testid=home-usable], [data-testid=usable]';

/** Of the scripts that the page itself names: what they import comes beside the first picture. */
interface Weight {
  modules: number;
  bytes: number;
}

/**
 * Counts the modules that run before the page can be used, by standing between the bundler's `__d`
 * and its definitions.
 */
function weigh(ready: string) {
  let modules = 0;
  type Define = (factory: (...args: unknown[]) => void, ...rest: unknown[]) => void;
  let define: Define;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get:
      () =>
      (factory: (...args: unknown[]) => void, ...rest: unknown[]) => {
        const isFirst = document.currentScript?.hasAttribute('defer');
        define(
          (...args) => {
            if (isFirst) modules += 1;
            factory(...args);
          },
          ...rest,
        );
      },
    set: (value: Define) => {
      define = value;
    },
  });
  const observer = new MutationObserver(() => {
    if (!document.querySelector(ready)) return;
    const scripts = [...document.querySelectorAll<HTMLScriptElement>('script[defer]')];
    const bytes = scripts
      .flatMap(({ src }) => performance.getEntriesByName(src) as PerformanceResourceTiming[])
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    Object.assign(window, { weight: { modules, bytes } satisfies Weight });
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true });
}

export const watchWeight = (context: BrowserContext) => context.addInitScript(weigh, READY);

/** What the page has loaded and run before it could be used; waits until it can. */
export async function weightOf(page: Page) {
  await page.locator(READY).waitFor();
  return page.evaluate(() => (window as unknown as { weight: Weight }).weight);
}
