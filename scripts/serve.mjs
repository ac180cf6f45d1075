// The production build together with the local servers, on one port.
import { buildWeb, isWebBuilt } from './lib/bundle.mjs';
import { localEnv } from './lib/env.mjs';
import { start } from './lib/process.mjs';

if (!isWebBuilt()) {
  const { code, output } = await buildWeb();
  if (code !== 0) {
    console.error(output);
    process.exit(code);
  }
}
start('tsx', ['server/main.ts'], {
  env: {
    ...process.env,
    ...localEnv(),
    PORT: process.env.PORT || '8080',
    LOCAL_SERVERS_STATIC: 'dist/web',
  },
}).on('exit', (code) => process.exit(code ?? 1));
