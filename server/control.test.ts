/*
 * Checks the control routes and the server roles over real HTTP, with one set of servers opened
 * for the whole run. Each test begins with a reset to the default scenario, which also empties the
 * request log and drops planned replies, so the tests do not depend on their order. Calls to a
 * role go through ask and those to the control routes through control; plain fetch serves where
 * headers, streams or raw paths matter.
 */
import { openServers } from './testing';

/**
 * Given to the servers at the start and sent as a header by the escrow test, so both sides must
 * use this one constant.
 */
const secret = 'velmo_local_0123456789abcdef';
let servers: Awaited<ReturnType<typeof openServers>>;
beforeAll(async () => {
  servers = await openServers({ escrowSecret: secret });
});
afterAll(() => servers.close());
// Request numbers start again at 1 here, which the first test relies on.
beforeEach(() => servers.control('POST', 'reset', { body: { scenario: 'default' } }));

test('requests are listed in order, from any point on', async () => {
  await servers.ask('GET user /api/user/init', { query: { userId: '101' } });
  await servers.ask('POST lesson /api/lesson/offer', { body: { offer: { userId: '1' } } });
  await servers.ask('GET lesson /api/lesson/request', { query: { stateIds: ['a', 'b'] } });
  // Only numbers above 1 are returned: of the three requests the second and third remain.
  const seen = await servers.control('GET', 'requests', { query: { since: '1' } });
  expect(seen).toMatchObject([
    { n: 2, role: 'lesson', method: 'POST', body: { offer: { userId: '1' } } },
    { n: 3, path: '/api/lesson/request', query: { stateIds: ['a', 'b'] } },
  ]);
});

test('a planned reply stands in as often as asked, then the role answers again', async () => {
  const reply = { role: 'lesson', method: 'PATCH', path: '/api/lesson/request/lift' };
  const body = { isSuccess: false, systemMessage: '잠시 쉬어요' };
  // With times 2 the plan goes from 2 to 1 on the first call and from 1 to 0 on the second, where
  // it is removed; the third call reaches the role.
  await servers.control('POST', 'reply', { body: { ...reply, body, times: 2 } });
  const lift = () =>
    servers.ask('PATCH lesson /api/lesson/request/lift', {
      query: { requestId: '2011', userId: '201' },
    });
  // The elements are awaited from left to right, so the three calls never overlap and their order
  // is certain.
  expect([await lift(), await lift(), (await lift()).isSuccess]).toEqual([body, body, true]);
});

test('status 0 cuts the connection', async () => {
  // Without a path it applies to any request to this role, and without times to just one, so the
  // second call below succeeds.
  await servers.control('POST', 'reply', { body: { role: 'user', status: 0 } });
  await expect(servers.ask('GET user /api/user/randomnickname')).rejects.toThrow();
  expect((await servers.ask('GET user /api/user/randomnickname')).isSuccess).toBe(true);
});

test('a file breaks off in its middle when asked, and is a whole PDF otherwise', async () => {
  await servers.control('POST', 'reply', { body: { path: '/file/:id/file.pdf', half: true } });
  const load = async () => {
    const answer = await fetch(`${servers.origin}/servers/learningcontent/file/1/file.pdf`);
    // Holds for the broken file too: the full length is announced before half of the bytes are
    // sent.
    expect(answer.headers.get('content-length')).toMatch(/^\d{5}$/);
    // Latin-1 gives one character per byte, so byte offsets in the PDF are also positions in the
    // string.
    return Buffer.from(await answer.arrayBuffer()).toString('latin1');
  };
  await expect(load()).rejects.toThrow();
  const file = await load();
  // A PDF names the byte offset of its cross-reference table after startxref; the table must begin
  // exactly there.
  const table = Number(/startxref\n(\d+)/.exec(file)?.[1]);
  expect(file.slice(table, table + 4)).toBe('xref');
});

test('a push reaches the listening app, with an identifier of its own', async () => {
  // Opened before the push, because an event is written only to those listening at that moment.
  const events = await fetch(`${servers.origin}/control/events`);
  const reader = events.body!.pipeThrough(new TextDecoderStream()).getReader();
  const push = { title: '민지쌤', data: { roomId: '5' } };
  await servers.control('POST', 'push', { body: push });
  let text = '';
  // The first chunk may hold no more than the retry line, so reading goes on until the push has
  // come.
  while (!text.includes('event: push')) text += (await reader.read()).value;
  const data = JSON.parse(/data: (.*)/.exec(text)![1]);
  expect(data).toEqual({ ...push, opened: false, identifier: expect.any(String) });
  // The stream has no end of its own; once it is closed, the server forgets this listener.
  await reader.cancel();
});

test('reset starts afresh', async () => {
  const bookmarks = () => servers.control('GET', 'state/bookmarks');
  const { length } = await bookmarks();
  await servers.ask('DELETE lesson /api/lesson/bookmark', {
    query: { userId: '301', targetTutorId: '101' },
  });
  expect(await bookmarks()).toHaveLength(length - 1);
  await servers.control('POST', 'reset', { body: { scenario: 'default' } });
  expect(await bookmarks()).toHaveLength(length);
  await servers.control('POST', 'reset', { body: { scenario: 'empty' } });
  expect(await bookmarks()).toEqual([]);
});

test('the escrow server answers only who knows the secret, and never shows it', async () => {
  const ask = (headers?: Record<string, string>) =>
    servers.ask('GET escrow /api/user/101/check/exit', { headers });
  expect((await ask()).isSuccess).toBe(false);
  // A key that merely begins with the secret must be refused as well.
  expect((await ask({ 'X-Secret-Key': `${secret}x` })).isSuccess).toBe(false);
  expect(await ask({ 'X-Secret-Key': secret })).toMatchObject({ canExitState: false });
  // The correct key was sent just above and requests are logged with their headers, so it would
  // turn up here if it were kept as sent.
  expect(JSON.stringify(await servers.control('GET', 'requests'))).not.toContain(secret);
});

test('a browser on another origin may send every method and the secret', async () => {
  // This is the preflight a browser sends before a cross-origin call with a header of its own.
  const response = await fetch(`${servers.origin}/servers/escrow/api/user/1/check/exit`, {
    method: 'OPTIONS',
    headers: { 'Access-Control-Request-Headers': 'x-secret-key' },
  });
  expect(response.headers.get('access-control-allow-origin')).toBe('*');
  expect(response.headers.get('access-control-allow-methods')).toContain('DELETE');
  expect(response.headers.get('access-control-allow-headers')).toContain('x-secret-key');
});

test('no path leads out of the folder of pictures', async () => {
  // The slashes are encoded because fetch would otherwise resolve the dots itself and never send
  // them.
  const response = await fetch(`${servers.origin}/servers/files/..%2f..%2fpackage.json`);
  expect(response.status).toBe(404);
});
