import { execFile } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { promisify } from 'node:util';

import type { Drawing } from './draw';
import { type Studio, shoot } from './studio';

export interface Task {
  /** The file without density and ending. */
  file: string;
  drawing: Drawing;
}

interface Shot extends Task {
  path: string;
}

async function draw(studio: Studio, density: number, shots: Shot[]) {
  const page = await studio.page(density);
  for (let shot = shots.pop(); shot; shot = shots.pop()) {
    mkdirSync(dirname(shot.path), { recursive: true });
    writeFileSync(shot.path, await shoot(page, shot.drawing.html, shot.drawing.size));
  }
  await page.close();
}

/** Draws every task at each of its densities and makes the files small. */
export async function render(studio: Studio, tasks: Task[], workers = 2) {
  const files: string[] = [];
  await Promise.all(
    [1, 2, 3].map(async (density) => {
      const shots = tasks
        .filter(({ drawing }) => drawing.densities.includes(density))
        .map((task) => {
          const alone = density === 1 || task.drawing.densities.length === 1;
          return { ...task, path: `${task.file}${alone ? '' : `@${density}x`}.png` };
        });
      files.push(...shots.map(({ path }) => path));
      if (shots.length === 0) return;
      await Promise.all(Array.from({ length: workers }, () => draw(studio, density, shots)));
    }),
  );
  const batches = Array.from({ length: 4 }, (_, batch) =>
    files.filter((_file, index) => index % 4 === batch),
  );
  await Promise.all(batches.map(shrink));
  return files;
}

/** Fewer colours, the same look, a third of the bytes. */
async function shrink(files: string[]) {
  if (files.length === 0) return;
  const options = '--force --skip-if-larger --strip --floyd=0.3 --quality 40-80 --ext .png'.split(
    ' ',
  );
  try {
    await promisify(execFile)('pngquant', [...options, ...files]);
  } catch (error) {
    // 98 and 99 say that a file was left as it was, since it would not get better.
    if (![98, 99].includes((error as { code: number }).code)) throw error;
  }
}
