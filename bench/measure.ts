import {
  type Browser,
  type BrowserContext,
  type BrowserContextOptions,
  chromium,
  type Page,
} from '@playwright/test';

export interface Figures {
  /** Milliseconds from the request for the page until it can be used. */
  usable: number;
  scriptBytes: number;
  modules: number;
}

/** Set by the page once it can be used. */
const READY = '[data-testid=home-usable], [data-testid=usable]';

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

export const median = (values: number[]) =>
  values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** A window of a phone's size. */
export async function newPhone(browser: Browser, options?: BrowserContextOptions) {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, ...options });
  // The compiler names functions through a helper that the page does not have.
  await context.addInitScript('globalThis.__name = (value) => value');
  return context;
}

/** Gives a page the processor of a phone that is four times slower. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return session;
}

interface App {
  address: string;
  storage?: BrowserContextOptions['storageState'];
}

async function open(browser: Browser, { address, storage }: App): Promise<Figures> {
  const context = await newPhone(browser, { storageState: storage });
  await watchModules(context);
  const page = await context.newPage();
  await slowDown(page);
  let scriptBytes = 0;
  page.on('response', async (response) => {
    if (response.request().resourceType() !== 'script') return;
    const body = await response.body().catch(() => undefined);
    scriptBytes += body?.length ?? 0;
  });
  const begin = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  const modules = await modulesRun(page);
  const usable = performance.now() - begin;
  await context.close();
  return { usable, scriptBytes, modules };
}

/** Opens the apps in turn, so that whatever else the machine does meets them all alike. */
export async function measure(executablePath: string, runs: number, apps: App[]) {
  const browser = await chromium.launch({ executablePath });
  const all: Figures[][] = apps.map(() => []);
  // The first opening warms the server's files up and does not count.
  for (let run = 0; run <= runs; run++) {
    for (const [index, app] of apps.entries()) {
      const figures = await open(browser, app);
      if (run > 0) all[index].push(figures);
    }
  }
  await browser.close();
  return all.map((figures) => ({
    usable: median(figures.map(({ usable }) => usable)),
    scriptBytes: median(figures.map(({ scriptBytes }) => scriptBytes)),
    modules: median(figures.map(({ modules }) => modules)),
  }));
}
