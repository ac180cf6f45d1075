// The door of every command: works with any Node from 18 on, before anything is installed.
// It installs what is missing and hands over to the project's own Node.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const [command, ...args] = process.argv.slice(2);

/**
 * It lies inside node_modules, so that deleting the folder also brings a new installation.
 */
const stamp = join(root, 'node_modules/.installed');
const lock = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex');

// The stamp holds the hash of the lock file that was last installed; any change to that file makes
// the two differ.
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  console.log('Installing packages …');
  const install = spawnSync(
    'npm',
    ['ci', '--no-audit', '--no-fund', '--loglevel=error', '--prefer-offline'],
    { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' },
  );
  if (install.status !== 0) process.exit(install.status ?? 1);
  // Written after npm has succeeded, so that an installation that broke off is repeated next time.
  writeFileSync(stamp, lock);
}

const bin = join(root, 'node_modules/.bin');
const script = join(root, 'scripts', `${command}.mjs`);
const child = spawn(join(bin, 'node'), [script, ...args], {
  cwd: root,
  stdio: 'inherit',
  env: {
    ...process.env,
    PATH: `${bin}${delimiter}${process.env.PATH}`,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  },
});
// With a listener, the signal no longer ends this process, which stays to pass on how the child
// ended.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
// A child that a signal ended has no code and gives 130.
child.on('exit', (code, signal) => process.exit(code ?? (signal ? 130 : 1)));
