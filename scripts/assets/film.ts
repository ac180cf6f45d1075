/*
 * Turns a film into a GIF or an MP4. One page draws the frames in turn as numbered PNGs in a
 * temporary folder, ffmpeg then joins them, and the folder goes last because ffmpeg reads from it.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { type Studio, shoot } from './studio';

export interface Film {
  size: [width: number, height: number];
  density: number;
  seconds: number;
  rate: number;
  /** The picture at a moment between 0 and 1. */
  frame: (moment: number) => string;
}

/**
 * Cut at single spaces before ffmpeg gets it, so no option may itself contain a space.
 */
const gif = `-vf split[a][b];[a]palettegen=reserve_transparent=1:max_colors=64[p];[b][p]paletteuse=dither=none:alpha_threshold=110 -loop 0`;
const mp4 = `-c:v libx264 -profile:v high -pix_fmt yuv420p -crf 19 -preset veryslow -movflags +faststart -an`;

export async function record(studio: Studio, film: Film, file: string) {
  const folder = mkdtempSync(join(tmpdir(), 'film-'));
  const page = await studio.page(film.density);
  const count = Math.round(film.seconds * film.rate);
  // Moment 1 is not drawn: 2 seconds at rate 10 give 20 frames, from 0 to 0.95, so a loop does not
  // repeat its start.
  for (let index = 0; index < count; index++) {
    const name = `${String(index).padStart(4, '0')}.png`;
    writeFileSync(join(folder, name), await shoot(page, film.frame(index / count), film.size));
  }
  await page.close();
  const input = `-y -loglevel error -framerate ${film.rate} -i`.split(' ');
  const output = (file.endsWith('.gif') ? gif : mp4).split(' ');
  execFileSync('ffmpeg', [...input, join(folder, '%04d.png'), ...output, file]);
  rmSync(folder, { recursive: true });
}
