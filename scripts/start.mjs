// The app in the browser with its local servers; changes of a source file show at once.
import { localEnv } from './lib/env.mjs';
import { start, stopAll } from './lib/process.mjs';

const port = Number(process.env.PORT || 8080);
const servers = Number(process.env.SERVERS_PORT || port + 10);

const env = {
  ...process.env,
  ...localEnv(),
  EXPO_PUBLIC_LOCAL_SERVERS: `http://localhost:${servers}`,
};
// Metro neither watches files nor reloads the browser when it believes to run in CI.
delete env.CI;

start('tsx', ['server/main.ts'], {
  env: { ...env, PORT: String(servers), APP_ADDRESS: `http://localhost:${port}` },
}).on('exit', (code) => {
  stopAll();
  process.exit(code ?? 1);
});
start('expo', ['start', '--web', '--port', String(port)], { env }).on('exit', (code) => {
  stopAll();
  process.exit(code ?? 1);
});
