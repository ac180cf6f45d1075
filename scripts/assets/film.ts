import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

export interface Film {
  size: [width: number, height: number];
  density: number;
  seconds: number;
  rate: number;
  /** The picture at a moment between 0 and 1. */
  frame: (moment: number) => string;
}

const transparent = ['-vf', 'split[a][b];[a]palettegen=reserve_transparent=1:max_colors=64[p];[b][p]paletteuse=dither=none:alpha_threshold=110', '-loop', '0'];
const phone = ['-c:v', 'libx264', '-profile:v', 'high', '-pix_fmt', 'yuv420p', '-crf', '24', '-preset', 'veryslow', '-movflags', '+faststart', '-an'];

export async function shoot(film: Film, file: string, styles: string) {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium' });
  const [width, height] = film.size;
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: film.density });
  await page.setContent(styles);
  await page.evaluate(() => Promise.all([...document.fonts].map((face) => face.load())));
  const count = Math.round(film.seconds * film.rate);
  for (let index = 0; index < count; index++) {
    await page.locator('#stage').evaluate(
      async (element, [html, w, h]) => {
        element.innerHTML = String(html);
        Object.assign((element as HTMLElement).style, { width: `${w}px`, height: `${h}px` });
        await Promise.all([...element.querySelectorAll('img')].map((image) => image.decode()));
      },
      [film.frame(index / count), width, height],
    );
    const picture = await page.screenshot({ omitBackground: true });
    writeFileSync(join(folder, `${String(index).padStart(4, '0')}.png`), picture);
  }
  await browser.close();
  const options = file.endsWith('.gif') ? transparent : phone;
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', '-framerate', `${film.rate}`, '-i', join(folder, '%04d.png'), ...options, file]);
  rmSync(folder, { recursive: true });
}
