/*
 * Exports the app with Expo and tells whether the web build is still current, by comparing the
 * time of its `index.html` with the newest of the sources.
 */
import { existsSync, readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { localEnv } from './env.mjs';
import { run } from './process.mjs';

const sources = [
  'src',
  'index.ts',
  'app.config.ts',
  'package-lock.json',
  'metro.config.js',
  'babel.config.js',
  'scripts/lib/joinChunks.js',
  'scripts/lib/listOnce.js',
  'public',
  '.env',
  '.env.local',
];

function newest(path) {
  // A missing path counts as oldest, so an absent `.env` never outdates the build.
  if (!existsSync(path)) return 0;
  const stat = statSync(path);
  if (!stat.isDirectory()) return stat.mtimeMs;
  // A folder's own time counts too, since removing a file changes only that.
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

export function bundle(platform, { folder = `dist/${platform}`, env = {} } = {}) {
  rmSync(folder, { recursive: true, force: true });
  return run('expo', ['export', '--platform', platform, '--output-dir', folder], {
    env: { ...process.env, ...localEnv(), ...env },
  });
}

export const buildWeb = () => bundle('web');

export const isWebBuilt = () =>
  existsSync('dist/web/index.html') &&
  statSync('dist/web/index.html').mtimeMs > Math.max(...sources.map(newest));
