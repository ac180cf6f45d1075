import type { AddressInfo, Socket } from 'node:net';
import { createLocalServers, type Options } from './app';

interface Sent {
  query?: Record<string, string | string[]>;
  body?: unknown;
  headers?: Record<string, string>;
}

// Replies are read loosely here: what they hold is what the tests check.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Reply = any;

/** The local servers on a free port, for one test file. */
export async function openServers(options?: Options) {
  const server = createLocalServers(options);
  // A test that works for long without a break would ask on a connection that was closed meanwhile.
  server.keepAliveTimeout = 0;
  // The server itself lets go of those that have become web sockets.
  const connections = new Set<Socket>();
  server.on('connection', (socket) => {
    connections.add(socket);
    socket.on('close', () => connections.delete(socket));
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;

  const call = async (method: string, path: string, { query = {}, body, headers }: Sent = {}) => {
    const pairs = Object.entries(query).flatMap(([name, value]) =>
      Array.isArray(value) ? value.map((one) => [`${name}[]`, one]) : [[name, value]],
    );
    const response = await fetch(`${origin}${path}?${new URLSearchParams(pairs)}`, {
      method,
      headers,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return (await response.json()) as Reply;
  };

  return {
    origin,
    /** "GET user /api/user/init" */
    ask(operation: string, sent?: Sent) {
      const [method, role, path] = operation.split(' ');
      return call(method, `/servers/${role}${path}`, sent);
    },
    control: (method: 'GET' | 'POST', path: string, sent?: Sent) =>
      call(method, `/control/${path}`, sent),
    async certify(phoneNumber: string): Promise<Reply> {
      await this.ask('POST user /api/user/certification', { body: { phoneNumber } });
      const { code: certCode } = await this.control('GET', 'sms', { query: { phoneNumber } });
      return this.ask('PATCH user /api/user/certification', { body: { phoneNumber, certCode } });
    },
    close() {
      for (const socket of connections) socket.destroy();
      return new Promise((resolve) => server.close(resolve));
    },
  };
}
