import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

/** Where Chromium is; installs it where that is allowed, else says what to install. */
export function findChromium() {
  const known = process.env.CHROMIUM || onPath();
  if (known) return known;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const quiet = { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    spawnSync('apt-get', ['update'], quiet);
    spawnSync('apt-get', ['install', '-y', 'chromium', 'fonts-noto-cjk'], quiet);
    const installed = onPath();
    if (installed) return installed;
  }
  return undefined;
}

export const CHROMIUM_MISSING =
  'The browser flows need Chromium: install the package "chromium", or set CHROMIUM to its path.';
