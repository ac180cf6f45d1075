// What starting the app costs, beside an empty app of the same stack: `npm run bench`.
import { once } from 'node:events';

import { measure } from '../bench/measure.ts';
import { signedInStorage } from '../bench/signIn.ts';
import { enterCode } from '../e2e/login.ts';
import { bundle, buildWeb, isWebBuilt } from './lib/bundle.mjs';
import { CHROMIUM_MISSING, findChromium } from './lib/chromium.mjs';
import { localEnv } from './lib/env.mjs';
import { run, start, stopAll } from './lib/process.mjs';

const RUNS = 9;

const chromium = findChromium();
if (!chromium) {
  console.error(CHROMIUM_MISSING);
  process.exit(1);
}

async function must({ code, output }) {
  if (code === 0) return;
  console.error(output);
  process.exit(code);
}
if (!isWebBuilt()) await must(await buildWeb());
await must(await bundle('web', { folder: 'dist/empty', env: { BENCH_APP: 'EmptyApp' } }));

async function serve(folder) {
  const server = start('tsx', ['server/main.ts'], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, ...localEnv(), PORT: '0', LOCAL_SERVERS_STATIC: folder },
  });
  const [greeting] = await once(server.stdout, 'data');
  return /http\S+/.exec(String(greeting))[0];
}

const app = await serve('dist/web');
const empty = await serve('dist/empty');

const storage = await signedInStorage(chromium, app, enterCode);
const [ours, bare] = await measure(chromium, RUNS, [{ address: app, storage }, { address: empty }]);

const row = (name, format, key) =>
  console.log(
    `${name.padEnd(22)}${format(ours[key]).padStart(12)}${format(bare[key]).padStart(12)}` +
      `${(ours[key] / bare[key]).toFixed(2).padStart(8)}`,
  );
console.log(`${''.padEnd(22)}${'main page'.padStart(12)}${'empty app'.padStart(12)}   ratio`);
row('time to usable', (value) => `${Math.round(value)} ms`, 'usable');
row('script bytes', (value) => `${Math.round(value / 1024)} KB`, 'scriptBytes');
row('modules run', String, 'modules');

let code = 0;
for (const script of ['bench/chat.ts', 'bench/chatList.ts']) {
  console.log();
  const done = await run('tsx', [script], {
    stdio: 'inherit',
    env: { ...process.env, ...localEnv(), CHROMIUM: chromium },
  });
  code ||= done.code;
}

stopAll();
process.exit(code);
