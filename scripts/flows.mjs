// Some browser flows, or all: `npm run flows -- accounts`.
import { buildWeb, isWebBuilt } from './lib/bundle.mjs';
import { flows } from './lib/flows.mjs';

let result = isWebBuilt() ? { code: 0 } : await buildWeb();
if (result.code === 0) result = await flows(process.argv.slice(2), { stdio: 'inherit' });
if (result.output) console.error(result.output);
process.exit(result.code);
