import { chromium, type Browser, type BrowserContextOptions, type Page } from '@playwright/test';

export interface Figures {
  /** Milliseconds from the request for the page until it can be used. */
  usable: number;
  scriptBytes: number;
  modules: number;
}

/** Counts the modules that run, by standing between the bundler's `__d` and its definitions. */
const countModules = () => {
  const page = window as unknown as { __modulesRun: number; __d: unknown };
  page.__modulesRun = 0;
  type Define = (factory: (...args: unknown[]) => void, ...rest: unknown[]) => void;
  let define: Define;
  Object.defineProperty(window, '__d', {
    configurable: true,
    get:
      () =>
      (factory: (...args: unknown[]) => void, ...rest: unknown[]) =>
        define(
          (...args) => {
            page.__modulesRun += 1;
            factory(...args);
          },
          ...rest,
        ),
    set: (value: Define) => {
      define = value;
    },
  });
};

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

async function open(
  browser: Browser,
  address: string,
  storage: BrowserContextOptions['storageState'],
  isUsable: (page: Page) => Promise<unknown>,
): Promise<Figures> {
  const context = await newPhone(browser, { storageState: storage });
  await context.addInitScript(countModules);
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
  await isUsable(page);
  const usable = performance.now() - begin;
  const modules = await page.evaluate(
    () => (window as unknown as { __modulesRun: number }).__modulesRun,
  );
  await context.close();
  return { usable, scriptBytes, modules };
}

export async function measure(
  executablePath: string,
  runs: number,
  address: string,
  storage: BrowserContextOptions['storageState'],
  isUsable: (page: Page) => Promise<unknown>,
): Promise<Figures> {
  const browser = await chromium.launch({ executablePath });
  const all: Figures[] = [];
  // The first opening warms the server's files up and does not count.
  for (let run = 0; run <= runs; run++) {
    const figures = await open(browser, address, storage, isUsable);
    if (run > 0) all.push(figures);
  }
  await browser.close();
  return {
    usable: median(all.map((figures) => figures.usable)),
    scriptBytes: median(all.map((figures) => figures.scriptBytes)),
    modules: median(all.map((figures) => figures.modules)),
  };
}
