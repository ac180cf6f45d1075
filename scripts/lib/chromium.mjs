import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Draws pages without a desktop's window, in half the processor time. */
const HEADLESS = 'chromium-headless-shell';
const desktop = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = (...names) =>
  names
    .flatMap((name) => (process.env.PATH ?? '').split(delimiter).map((path) => join(path, name)))
    .find(existsSync);

function install() {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log('Installing Chromium …');
  const apt = (...args) =>
    spawnSync('apt-get', args, {
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    }).status === 0;
  apt('update');
  // Not every system has the small one.
  if (!apt('install', '-y', HEADLESS, 'fonts-noto-cjk') && !onPath(...desktop)) {
    apt('install', '-y', 'chromium', 'fonts-noto-cjk');
  }
}

let found;

/** Where Chromium is; installs it where that is allowed, else says what to install. */
export function findChromium() {
  found ??= process.env.CHROMIUM || onPath(HEADLESS);
  if (!found) {
    install();
    found = onPath(HEADLESS, ...desktop);
  }
  return found;
}

export const CHROMIUM_MISSING = `The browser flows need Chromium: install the package "${HEADLESS}" or "chromium", or set CHROMIUM to its path.`;
