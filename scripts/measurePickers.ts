/**
 * Prints what a press or a key costs in the pickers of a production build, on the full tables, in a
 * browser whose processor is slowed four times. The first rows are the yardstick: the same on
 * screens that hold next to nothing.
 *
 *   answer: the page's work from the release of the finger, or the key, until the frame that shows
 *     the answer is drawn
 *   block: the longest piece of work after that, for which another press would have to wait
 *
 * Both are processor time, so that other programs on the machine disturb them little.
 *
 *   WEB_BUILD=dist/web CHROMIUM=/usr/bin/chromium npx tsx scripts/measurePickers.ts [name of a picker]
 */
import { type Browser, chromium, type Page } from '@playwright/test';

import { median, newPhone, slowDown } from '../bench/measure';
import { signedInStorage } from '../bench/signIn';
import { enterCode } from '../e2e/login';
import { openServers } from '../server/testing';
import { placeOpener, watch } from './pickers/inPage';
import { type Picker, pickers } from './pickers/steps';
import { type Figures, figuresOf } from './pickers/trace';

const RUNS = 5;

/** A bare touch: the checks of `locator.tap` would run in the page and count as its work. */
async function touchOf(page: Page, selector: string) {
  const target = page.locator(selector).last();
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  return () => page.touchscreen.tap(x + width / 2, y + height / 2);
}

async function timed(page: Page, answer: string | undefined, act: () => Promise<unknown>) {
  const browser = page.context().browser()!;
  await page.evaluate(watch, answer);
  await browser.startTracing(page, {
    categories: ['toplevel', 'devtools.timeline', 'blink.user_timing'],
  });
  await act();
  const isAnswered = () => page.evaluate(() => performance.getEntriesByName('answered').length > 0);
  for (let tries = 0; tries < 10 && (!tries || !(await isAnswered())); tries++) {
    // A search waits for a pause in typing.
    await page.waitForTimeout(answer ? 500 : 1300);
  }
  await page.waitForTimeout(200);
  return figuresOf(JSON.parse((await browser.stopTracing()).toString()).traceEvents);
}

async function measure(page: Page, { name, route, params, opened, ready, steps }: Picker) {
  const figures = new Map<string, Figures>();
  const open = async (label: string, answer: string) => {
    await page.evaluate(placeOpener, { route, params });
    figures.set(`${name}: ${label}`, await timed(page, answer, await touchOf(page, '#opener')));
  };
  const close = async () => {
    await page.goBack();
    await page.waitForTimeout(500);
  };
  await open('open for the first time', opened ?? ready);
  await close();
  await open('open', opened ?? ready);
  if (opened) {
    await close();
    await open('open, until its list shows', ready);
  }
  for (const { label, press, key, answer } of steps) {
    if (key) await page.locator('input, textarea').last().focus();
    const act = press ? await touchOf(page, press) : () => page.keyboard.insertText(key!);
    figures.set(`${name}: ${label}`, await timed(page, answer, act));
  }
  await close();
  return figures;
}

type Storage = Awaited<ReturnType<typeof signedInStorage>>;

async function openHome(browser: Browser, address: string, storageState: Storage) {
  const context = await newPhone(browser, { hasTouch: true, storageState });
  const page = await context.newPage();
  await page.goto(address);
  await page.getByTestId('home-usable').waitFor();
  return page;
}

async function main() {
  const executablePath = process.env.CHROMIUM || chromium.executablePath();
  const webBuild = process.env.WEB_BUILD || 'dist/web';
  const servers = await openServers({ scenario: 'default', webBuild, sendSms: () => {} });
  const browser = await chromium.launch({ executablePath });

  // The first start copies the tables to the device, which goes on for some seconds.
  const first = await openHome(
    browser,
    servers.origin,
    await signedInStorage(executablePath, servers.origin, enterCode),
  );
  await first.waitForTimeout(12_000);
  const storage = await first.context().storageState({ indexedDB: true });
  await first.context().close();

  const all = new Map<string, Figures[]>();
  for (let run = 0; run < RUNS; run++) {
    const page = await openHome(browser, servers.origin, storage);
    await page.waitForTimeout(1000);
    await slowDown(page);
    for (const picker of pickers.filter(({ name }) => name.includes(process.argv[2] ?? ''))) {
      for (const [label, figures] of await measure(page, picker))
        all.set(label, [...(all.get(label) ?? []), figures]);
    }
    await page.context().close();
  }

  for (const [label, runs] of all) {
    const typical = (key: keyof Figures) => Math.round(median(runs.map((run) => run[key])));
    console.log(`answer ${typical('answer')} ms, block ${typical('block')} ms - ${label}`);
  }
  await browser.close();
  await servers.close();
}

void main();
