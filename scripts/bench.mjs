// What the app costs: `npm run bench`, or one benchmark alone, as in `npm run bench -- scrolling`.
import { buildWeb, isWebBuilt } from './lib/bundle.mjs';
import { CHROMIUM_MISSING, findChromium } from './lib/chromium.mjs';
import { localEnv } from './lib/env.mjs';
import { run } from './lib/process.mjs';

const [chosen, ...args] = process.argv.slice(2);
const benchmarks = chosen ? [chosen] : ['start', 'presses', 'chat', 'chatList'];

const chromium = findChromium();
const build = chromium && !isWebBuilt() ? await buildWeb() : { code: 0 };
if (!chromium || build.code !== 0) {
  console.error(chromium ? build.output : CHROMIUM_MISSING);
  process.exit(1);
}

let code = 0;
for (const name of benchmarks) {
  const done = await run('tsx', [`bench/${name}.ts`, ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...localEnv(), CHROMIUM: chromium },
  });
  code ||= done.code;
  console.log();
}
process.exit(code);
