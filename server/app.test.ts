/*
 * Sends requests to servers that are started once on a temporary web build, and checks how they
 * answer odd paths, encodings and bodies. The build holds one index page, and a file with the text
 * `secret` lies beside its folder as the thing no path may reach. The tests share these servers,
 * and after each one an ordinary request must still succeed, so a case that brings the servers
 * down shows up there.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openServers } from './testing';

const folder = mkdtempSync(join(tmpdir(), 'web-'));
/**
 * A sibling whose name begins with the folder's own path, so comparing bare prefixes would wrongly
 * count it as inside.
 */
const secret = `${folder}-secret.txt`;
let servers: Awaited<ReturnType<typeof openServers>>;

beforeAll(async () => {
  writeFileSync(join(folder, 'index.html'), 'the app');
  writeFileSync(secret, 'secret');
  servers = await openServers({ webBuild: folder });
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterAll(async () => {
  jest.restoreAllMocks();
  await servers.close();
  rmSync(folder, { recursive: true });
  rmSync(secret);
});
afterEach(async () => {
  const { isSuccess } = await servers.ask('GET user /api/user/randomnickname');
  expect(isSuccess).toBe(true);
});

/** Sends the path as it stands, which `fetch` would put in order first. */
const send = (path: string, method = 'GET', body?: string) =>
  new Promise<{ status?: number; text: string }>((resolve, reject) => {
    const { hostname, port } = new URL(servers.origin);
    // `agent: false` gives the request a connection of its own, so none is carried over from the
    // case before.
    const sent = request({ hostname, port, path, method, agent: false }, async (response) => {
      let text = '';
      for await (const chunk of response) text += chunk;
      resolve({ status: response.statusCode, text });
    });
    sent.on('error', reject);
    sent.end(body);
  });

// `//` and `/%` cannot be parsed or decoded, hence 400. `URL` folds
// `/servers/files/../../package.json` to `/package.json` before a route is chosen, while `..%2f`
// survives that and reaches the file route. The last path names no file in the build, yet must get
// a page, as a screen of the app.
test.each([
  ['//', 400],
  ['/%', 400],
  ['/servers/files/%E0%A4%A', 400],
  ['/servers/files/%00', 404],
  ['/servers/files/', 404],
  ['/servers/files/..%2f..%2fpackage.json', 404],
  ['/servers/files/../../package.json', 404],
  ['/servers/nobody/api', 404],
  ['/servers/__proto__/api', 404],
  ['/servers/user/api/nothing', 404],
  ['/control/state/constructor', 404],
  ['/MainPage/HomeTab', 200],
])('GET %s answers %d', async (path, status) => {
  expect((await send(path)).status).toBe(status);
});

test('what a browser can unpack is sent packed', async () => {
  const encodingFor = async (accepted: string) => {
    const answer = await fetch(servers.origin, { headers: { 'Accept-Encoding': accepted } });
    expect(await answer.text()).toBe('the app');
    expect(answer.headers.get('vary')).toBe('Accept-Encoding');
    return answer.headers.get('content-encoding');
  };
  // Neither order of the header decides: `br` wins though `gzip` stands first, and below `gzip`
  // wins though `deflate` does.
  expect(await encodingFor('gzip, deflate, br, zstd')).toBe('br');
  expect(await encodingFor('deflate, gzip')).toBe('gzip');
  expect(await encodingFor('identity')).toBeNull();
});

test.each(['/../', '/%2e%2e/', '/..%2f', '/x/..%2f..%2f', '/%2e%2e%2f', '/..%5c'])(
  'the web build ends at its folder: %s',
  async (way) => {
    // Only the text is checked, not the status, since a path that names no file may rightly get
    // the index page.
    const { text } = await send(`${way}${secret.split('/').at(-1)}`);
    expect(text).not.toBe('secret');
  },
);

// Broken JSON is a 400, but a body that parses without the needed members is a refusal, which
// travels with status 200. The last body is 50 MB of letters plus two quotes, so two bytes over.
test.each([
  ['no JSON', '{"user', 400, {}],
  ['nothing', '', 200, { isSuccess: false }],
  ['null', 'null', 200, { isSuccess: false }],
  ['a list', '[1]', 200, { isSuccess: false }],
  ['another type', '{"user":5}', 200, { isSuccess: false }],
  ['more than 50 MB', `"${'a'.repeat(50 * 1024 * 1024)}"`, 413, {}],
])('a body with %s', async (_name, body, status, reply) => {
  const answer = await send('/servers/user/api/user/signup', 'POST', body);
  expect(answer.status).toBe(status);
  expect(JSON.parse(answer.text)).toMatchObject(reply);
});
