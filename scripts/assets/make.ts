/**
 * Draws every picture of the app again. Needs Chromium, ffmpeg and pngquant on the machine.
 *
 *   npx tsx scripts/assets/make.ts            everything
 *   npx tsx scripts/assets/make.ts _100.send  the keys that contain this text
 */
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { shoot } from './film';
import { writeRegistry } from './registry';
import { bytes, render, styles } from './render';
import { groups } from './tables';
import { films } from './tables/films';

const root = join(__dirname, '../../src/assets');
const wanted = (key: string) => key.includes(process.argv[2] ?? '');

async function make() {
  const tasks = groups.flatMap(({ path, folder, pictures }) =>
    Object.entries(pictures).flatMap(([key, drawing]) =>
      drawing === 'film' || !wanted(`${path}.${key}`)
        ? []
        : [{ file: join(root, 'images', folder, drawing.file ?? key), drawing }],
    ),
  );
  const files = await render(tasks);
  for (const [name, film] of Object.entries(films)) {
    if (!wanted(name)) continue;
    mkdirSync(dirname(join(root, name)), { recursive: true });
    await shoot(film, join(root, name), styles());
    files.push(join(root, name));
  }
  writeRegistry(groups);
  console.log(`${files.length} files, ${Math.round(bytes(files) / 1024)} KB`);
}

void make();
