/*
 * Starts the local servers as the environment asks, and ends with code 1 when the scenario is
 * unknown or the server reports an error. Once it listens, it prints its address or, if the app's
 * address is set, the people to sign in as.
 */
import { createLocalServers } from './app';
import { isScenario, scenarios } from './scenarios';

/**
 * '01000001234' becomes '010-0000-1234'; what does not fit the pattern stays as it is.
 */
const spaced = (phoneNumber: string) =>
  phoneNumber.replace(/^(\d{3})(\d{3,4})(\d{4})$/, '$1-$2-$3');

const scenario = process.env.SCENARIO || 'default';
if (!isScenario(scenario)) {
  console.error(`No scenario "${scenario}": one of ${Object.keys(scenarios).join(', ')}`);
  process.exit(1);
}

const server = createLocalServers({
  scenario,
  webBuild: process.env.LOCAL_SERVERS_STATIC,
  escrowSecret: process.env.EXPO_PUBLIC_ESCROW_SECRET,
  sendSms: (phoneNumber, code) => console.log(`SMS to ${spaced(phoneNumber)}: ${code}`),
});

server.on('error', (error) => {
  console.error(`The local servers cannot start: ${error.message}`);
  process.exit(1);
});
server.listen(Number(process.env.PORT || 8080), () => {
  const address = server.address();
  // Asked of the server, since with `PORT=0` the system picks the port.
  const port = typeof address === 'object' && address?.port;
  const app = process.env.APP_ADDRESS;
  if (!app) return console.log(`Ready: http://localhost:${port}`);
  console.log(`The app: ${app}\nSign in with one of these numbers; the SMS code shows here.`);
  for (const { role, name, phoneNumber, note } of scenarios[scenario].people) {
    console.log(`  ${spaced(phoneNumber)}  ${name} (${role}${note ? `, ${note}` : ''})`);
  }
});

// Nothing here outlives the process, and an open chat would keep it, and its port, for a minute.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
