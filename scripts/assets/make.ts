/**
 * Draws every picture of the app again. Needs Chromium, ffmpeg and pngquant on the machine.
 *
 *   npx tsx scripts/assets/make.ts            everything
 *   npx tsx scripts/assets/make.ts _100.send  the keys that contain this text, or one of several
 */
import { mkdirSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { record } from './film';
import { writeRegistry } from './registry';
import { render } from './render';
import { Studio } from './studio';
import { bankGroup, groups, loose } from './tables';
import { films } from './tables/films';

const root = join(__dirname, '../../src/assets');
const parts = process.argv.slice(2);
const wanted = (key: string) => parts.length === 0 || parts.some((part) => key.includes(part));

async function make() {
  const tasks = [...groups, ...loose].flatMap(({ path, folder, pictures }) =>
    Object.entries(pictures).flatMap(([key, drawing]) =>
      drawing === 'film' || !wanted(`${path}.${key}`)
        ? []
        : [{ file: join(root, 'images', folder, drawing.file ?? key), drawing }],
    ),
  );
  const studio = await Studio.open();
  const files = await render(studio, tasks);
  for (const [name, film] of Object.entries(films)) {
    if (!wanted(name)) continue;
    const file = join(root, name);
    mkdirSync(dirname(file), { recursive: true });
    await record(studio, film, file);
    files.push(file);
  }
  await studio.close();
  writeRegistry('pictures', groups);
  writeRegistry('bankPictures', [{ ...bankGroup, path: '' }]);
  const bytes = files.reduce((sum, file) => sum + statSync(file).size, 0);
  console.log(`${files.length} files, ${Math.round(bytes / 1024)} KB`);
}

void make();
