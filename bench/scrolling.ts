/**
 * What flicks through long lists and changes of tabs cost in a browser of a phone's size whose
 * processor is slowed four times. The first row is a yardstick: the same flicks over a page without
 * scripts. A part of a name chooses the rows: `npm run bench -- scrolling home`.
 *
 *   frames: shown ones; dropped: left out while the page or a tab moved; late: left out while only
 *   a script moved something; unpainted: shown with a part missing.
 *   blank: how often a list had no row yet for a place in view.
 *   long: how often the page was busy for longer than a frame; work: all it did, in milliseconds.
 *
 * PICTURES names a folder for a picture of each place as the last touch left it.
 */
import { setTimeout as wait } from 'node:timers/promises';

import type { Browser, BrowserContext } from '@playwright/test';

import { bundle } from '../scripts/lib/bundle.mjs';
import { openServers } from '../server/testing';
import type { LessonRequest } from '../src/records/request';
import { countBlanks } from './lib/blanks';
import { newPhone, openBrowser, signedInStorage, slowDown } from './lib/phone';
import { type Place, places, still } from './lib/places';
import { median, printTable } from './lib/table';
import { categories, type Figures, figuresOf, type TraceEvent } from './lib/trace';

const RUNS = Number(process.env.RUNS || 5);

type Row = Figures & { blank: number };

/** As if the member had posted a request every week for two years. */
const lengthenRequests = (context: BrowserContext) =>
  context.route(/\/api\/lesson\/request\/\d+$/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const own: LessonRequest[] = json.requests;
    json.requests = Array.from({ length: 100 }, (_, i) => ({
      ...own[i % own.length],
      id: String(90_000 + i),
      requirementState: i % 4 ? 'needed' : 'not_needed',
    }));
    await route.fulfill({ response, json });
  });

async function measure(browser: Browser, context: BrowserContext, address: string, place: Place) {
  const page = await context.newPage();
  await page.goto(address + place.path);
  // Locators would leave listeners in the page that hold its scrolling up.
  const isReady = `!!document.querySelector(${JSON.stringify(place.ready)})`;
  while (!(await page.evaluate(isReady))) await wait(50);
  await wait(1500);
  if (place.isRecycling) await page.evaluate(countBlanks);
  const session = await slowDown(page);
  await browser.startTracing(page, { categories });
  await place.act(session);
  const trace = JSON.parse((await browser.stopTracing()).toString());
  const blank = await page.evaluate(() => (window as unknown as { blanks?: number }).blanks ?? 0);
  if (process.env.PICTURES)
    await page.screenshot({ path: `${process.env.PICTURES}/${place.name}.png` });
  await page.close();
  return { ...figuresOf(trace.traceEvents as TraceEvent[]), blank };
}

async function main() {
  const lists = 'dist/lists';
  const { code, output } = await bundle('web', { folder: lists, env: { BENCH_APP: 'ListsApp' } });
  if (code) throw new Error(output);
  const servers = {
    app: await openServers({ webBuild: 'dist/web' }),
    lists: await openServers({ webBuild: lists }),
  };
  const wanted = places.filter(({ name }) => name.includes(process.argv[2] ?? ''));
  // Phones scroll every list without the page's help, whatever lies under its texts.
  const browser = await openBrowser(['--enable-prefer-compositing-to-lcd-text']);
  const storageState = wanted.some(({ build }) => build === 'app')
    ? await signedInStorage(browser, servers.app)
    : undefined;

  const columns = [
    'frames',
    'dropped',
    'late',
    'unpainted',
    'blank',
    'long',
    'longest',
    'work',
  ] as const;
  const rows: string[][] = [];
  for (const place of wanted) {
    const runs: Row[] = [];
    for (let run = 0; run < RUNS; run++) {
      const context = await newPhone(browser, {
        deviceScaleFactor: 2,
        hasTouch: true,
        isMobile: true,
        storageState: place.build === 'app' ? storageState : undefined,
      });
      await context.route('**/still', (route) =>
        route.fulfill({ contentType: 'text/html; charset=utf-8', body: still }),
      );
      await lengthenRequests(context);
      runs.push(await measure(browser, context, servers[place.build].origin, place));
      await context.close();
    }
    const figures = columns.map((name) => median(runs.map((row) => row[name])).toFixed(0));
    rows.push([place.name, ...figures]);
  }

  await browser.close();
  await Promise.all(Object.values(servers).map(({ close }) => close()));
  printTable(columns, rows);
}

void main();
