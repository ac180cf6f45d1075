import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const FILE = '.env.local';

/**
 * The app and its local servers share a secret that is made once per checkout: it is part of the
 * built scripts, so both must find the same one later. What the environment sets stays.
 */
export function localEnv() {
  if (!existsSync(FILE)) {
    const secret = `local_velmo${randomBytes(16).toString('hex')}`;
    writeFileSync(FILE, `EXPO_PUBLIC_ESCROW_SECRET=${secret}\n`, { mode: 0o600 });
  }
  return Object.fromEntries(
    readFileSync(FILE, 'utf8')
      .split('\n')
      .filter((line) => /^\w+=/.test(line))
      .map((line) => [line.slice(0, line.indexOf('=')), line.slice(line.indexOf('=') + 1)])
      .filter(([name]) => !process.env[name]),
  );
}
