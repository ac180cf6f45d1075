/**
 * Prints how long the first read of each long list and a search by name take in a browser whose
 * processor is slowed four times: a list has 100 ms, a search 16 ms.
 *
 *   CHROMIUM=/usr/bin/chromium npx tsx scripts/codes/measure.ts
 */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';

import { slowDown } from '../../bench/measure';

const root = join(__dirname, '../..');
/**
 * Odd, so that the sorted times have a single middle one.
 */
const RUNS = 7;

/**
 * Runs in the browser, as the text of a module. The order counts: each list is first touched in
 * the loop, so the searches after it time the search and not the reading, and the first search of
 * universities is kept apart from the next. The yardstick shows how fast the machine is, and
 * storing its records on `window` keeps them in use.
 */
const entry = `
  import { DefaultCommonCode } from '@/utils/codes/DefaultCommonCode';
  import { searchByName } from '@/utils/codes/search';
  import { createCodeTables } from '@/state/codes/codeTables';
  const codes = createCodeTables(DefaultCommonCode);
  const times = {};
  const time = (name, work) => {
    const start = performance.now();
    work();
    times[name] = performance.now() - start;
  };
  time('yardstick: 20,000 plain records', () => {
    window.records = Array.from({ length: 20000 }, (_, id) => ({ id, name: 'n' + id, next: null }));
  });
  for (const list of ['states', 'addresses', 'subjects', 'universities', 'universityMajors',
    'highschools', 'middleschools']) time(list, () => codes[list]);
  time('first search of universities', () => searchByName(codes.universities, '서울'));
  time('next search of universities', () => searchByName(codes.universities, '대'));
  time('first search of middle schools', () => searchByName(codes.middleschools, '중'));
  time('search of towns', () => codes.addresses.filter(({ city, town }) =>
    town.name.includes('동') || city.name.includes('동')));
  window.times = times;
`;

async function main() {
  // Bundles the text above in memory; `resolveDir` and the alias let its imports resolve as if it
  // lay in the root folder.
  const { outputFiles } = await build({
    stdin: { contents: entry, resolveDir: root },
    alias: { '@': join(root, 'src') },
    bundle: true,
    minify: true,
    charset: 'utf8',
    write: false,
  });
  const script = outputFiles[0].text;
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const runs: Record<string, number>[] = [];
  for (let run = 0; run < RUNS; run++) {
    // A fresh page for each run, so that nothing read in an earlier run is still in memory and
    // first reads are first again.
    const page = await browser.newPage();
    await slowDown(page);
    // Covers handing over and parsing the script as well as all its work, hence more than the sum
    // of the single times.
    const start = Date.now();
    await page.addScriptTag({ content: script });
    const whole = Date.now() - start;
    // The inline script runs to its end while it is added, so `times` is already there.
    const times = await page.evaluate(() => (window as unknown as { times: object }).times);
    runs.push({ ...times, 'everything, with the script': whole });
    await page.close();
  }
  await browser.close();

  for (const name of Object.keys(runs[0])) {
    // Without a comparison function, `sort` would order numbers as text, with 10 before 9.
    const sorted = runs.map((times) => times[name]).sort((a, b) => a - b);
    // `RUNS >> 1` is 3, the fourth of seven sorted times and so the median.
    const [best, median] = [sorted[0], sorted[RUNS >> 1]].map((ms) => ms.toFixed(1));
    console.log(`${name}: ${median} ms, at best ${best} ms`);
  }
}

void main();
