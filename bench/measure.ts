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

async function openPage(browser: Browser, storage: App['storage']) {
  const context = await newPhone(browser, { storageState: storage });
  const page = await context.newPage();
  await slowDown(page);
  return { context, page };
}

/** What runs, counted apart from the time: the counting takes longer the more there is. */
async function weigh(browser: Browser, { address, storage }: App) {
  const { context, page } = await openPage(browser, storage);
  await watchModules(context);
  const scripts: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() !== 'script') return;
    scripts.push(response.body().then(({ length }) => length));
  });
  await page.goto(address, { waitUntil: 'commit' });
  const modules = await modulesRun(page);
  const sizes = await Promise.all(scripts);
  await context.close();
  return { modules, scriptBytes: sizes.reduce((sum, size) => sum + size, 0) };
}

async function time(browser: Browser, { address, storage }: App) {
  const { context, page } = await openPage(browser, storage);
  const begin = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(READY).waitFor();
  const usable = performance.now() - begin;
  await context.close();
  return usable;
}

/** Opens the apps in turn, so that whatever else the machine does meets them all alike. */
export async function measure(
  executablePath: string,
  runs: number,
  apps: App[],
): Promise<Figures[]> {
  const browser = await chromium.launch({ executablePath });
  const weights = [];
  for (const app of apps) weights.push(await weigh(browser, app));
  const times: number[][] = apps.map(() => []);
  for (let run = 0; run < runs; run++)
    for (const [index, app] of apps.entries()) times[index].push(await time(browser, app));
  await browser.close();
  return weights.map((weight, index) => ({ ...weight, usable: median(times[index]) }));
}
