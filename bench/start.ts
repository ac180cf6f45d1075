/** What starting the app costs a returning member, beside an empty app of the same stack. */
import type { Browser, BrowserContextOptions } from '@playwright/test';

import { bundle } from '../scripts/lib/bundle.mjs';
import { openServers } from '../server/testing';
import { READY, watchWeight, weightOf } from './lib/weight';
import { newPhone, openBrowser, signedInStorage, slowDown } from './lib/phone';
import { median, milliseconds, printTable } from './lib/table';

const RUNS = Number(process.env.RUNS || 9);

interface App {
  address: string;
  storageState?: BrowserContextOptions['storageState'];
}

async function openPage(browser: Browser, { storageState }: App) {
  const context = await newPhone(browser, { storageState });
  const page = await context.newPage();
  await slowDown(page);
  return { context, page };
}

/** What runs, counted apart from the time: the counting takes longer the more there is. */
async function weigh(browser: Browser, app: App) {
  const { context, page } = await openPage(browser, app);
  await watchWeight(context);
  await page.goto(app.address, { waitUntil: 'commit' });
  const weight = await weightOf(page);
  await context.close();
  return weight;
}

/** Notes the first picture in which the page can be used: a look from outside comes up to 500 ms late. */
function noteUsable(ready: string) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(ready)) return;
    observer.disconnect();
    requestAnimationFrame(() => Object.assign(window, { usableAfter: performance.now() }));
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** Milliseconds from the request for the page until it can be used. */
async function time(browser: Browser, app: App) {
  const { context, page } = await openPage(browser, app);
  await context.addInitScript(noteUsable, READY);
  await page.goto(app.address, { waitUntil: 'commit' });
  const usable = await page.waitForFunction(
    () => (window as unknown as { usableAfter?: number }).usableAfter,
  );
  const after = (await usable.jsonValue()) as number;
  await context.close();
  return after;
}

async function main() {
  const emptyBuild = 'dist/empty';
  const built = await bundle('web', { folder: emptyBuild, env: { BENCH_APP: 'EmptyApp' } });
  if (built.code) throw new Error(built.output);
  const ours = await openServers({ webBuild: 'dist/web' });
  const empty = await openServers({ webBuild: emptyBuild });
  const browser = await openBrowser();
  const storageState = await signedInStorage(browser, ours);
  const apps: App[] = [{ address: ours.origin, storageState }, { address: empty.origin }];

  const weights: Awaited<ReturnType<typeof weigh>>[] = [];
  for (const app of apps) weights.push(await weigh(browser, app));
  // In turn, so that whatever else the machine does meets them all alike.
  const times = apps.map((): number[] => []);
  for (let run = 0; run < RUNS; run++) {
    for (const [i, app] of apps.entries()) times[i].push(await time(browser, app));
  }
  await browser.close();
  await Promise.all([ours.close(), empty.close()]);

  const row = (name: string, [own, bare]: number[], write: (value: number) => string = String) => [
    name,
    write(own),
    write(bare),
    (own / bare).toFixed(2),
  ];
  const kilobytes = (value: number) => `${Math.round(value / 1024)} KB`;
  printTable(
    ['main page', 'empty app', 'ratio'],
    [
      row('time to usable', times.map(median), milliseconds),
      row(
        'script bytes',
        weights.map(({ bytes }) => bytes),
        kilobytes,
      ),
      row(
        'modules run',
        weights.map(({ modules }) => modules),
      ),
    ],
  );
}

void main();
