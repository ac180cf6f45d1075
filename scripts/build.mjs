// The production bundle of the browser build: `node scripts/build.mjs` writes dist/web.
import { buildWeb } from './lib/bundle.mjs';

const { code, output } = await buildWeb();
if (code !== 0) console.error(output);
process.exit(code);
