import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, statSync } from 'node:fs';
import { dirname } from 'node:path';

import { type Browser, chromium } from 'playwright-core';

import type { Drawing } from './draw';

export interface Task {
  /** The file without density and ending. */
  file: string;
  drawing: Drawing;
}

const font = (weight: number, name: string) => {
  const path = require.resolve(`pretendard/dist/web/static/woff2/Pretendard-${name}.woff2`);
  const data = readFileSync(path).toString('base64');
  return `@font-face{font-family:Pretendard;font-weight:${weight};src:url(data:font/woff2;base64,${data})}`;
};

export const styles = () => `<style>
  ${font(400, 'Regular')}${font(500, 'Medium')}${font(700, 'Bold')}${font(900, 'ExtraBold')}
  *{box-sizing:border-box;margin:0;padding:0}
  body{font:400 14px/1.5 Pretendard;color:#242424;word-break:keep-all;-webkit-font-smoothing:antialiased}
  #stage{position:relative;overflow:hidden}
</style><div id="stage"></div>`;

async function renderAt(browser: Browser, density: number, tasks: Task[], mark: string) {
  const page = await browser.newPage({ deviceScaleFactor: density });
  await page.setContent(styles());
  await page.evaluate(() => Promise.all([...document.fonts].map((face) => face.load())));
  const stage = page.locator('#stage');
  const files: string[] = [];
  for (const { file, drawing } of tasks) {
    const [width, height] = drawing.size;
    await page.setViewportSize({ width: Math.ceil(width), height: Math.ceil(height) });
    await stage.evaluate(
      async (element, [html, w, h]) => {
        element.innerHTML = String(html);
        Object.assign((element as HTMLElement).style, { width: `${w}px`, height: `${h}px` });
        await Promise.all([...element.querySelectorAll('img')].map((image) => image.decode()));
      },
      [drawing.html, width, height],
    );
    const path = `${file}${mark}.png`;
    mkdirSync(dirname(path), { recursive: true });
    await page.screenshot({
      path,
      omitBackground: true,
      clip: { x: 0, y: 0, width, height },
    });
    files.push(path);
  }
  await page.close();
  return files;
}

/** Draws every task at each of its densities and makes the files small. */
export async function render(tasks: Task[], workers = 4) {
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
  const jobs: Promise<string[]>[] = [];
  for (const density of [1, 2, 3]) {
    const due = tasks.filter(({ drawing }) => drawing.densities.includes(density));
    for (const single of [true, false]) {
      const some = due.filter(({ drawing }) => (drawing.densities.length === 1) === single);
      const mark = single || density === 1 ? '' : `@${density}x`;
      const share = Math.ceil(some.length / workers) || 1;
      for (let from = 0; from < some.length; from += share) {
        jobs.push(renderAt(browser, density, some.slice(from, from + share), mark));
      }
    }
  }
  const files = (await Promise.all(jobs)).flat();
  await browser.close();
  shrink(files);
  return files;
}

/** Fewer colours, the same look: a third of the bytes. */
function shrink(files: string[]) {
  for (let from = 0; from < files.length; from += 50) {
    const some = files.slice(from, from + 50);
    try {
      execFileSync('pngquant', ['--force', '--skip-if-larger', '--strip', '--speed', '1', '--quality', '50-88', '--ext', '.png', ...some]);
    } catch (error) {
      // 98 and 99 say that a file was left as it was, since it would not get better.
      if (![98, 99].includes((error as { status: number }).status)) throw error;
    }
  }
}

export const bytes = (files: string[]) => files.reduce((sum, file) => sum + statSync(file).size, 0);
