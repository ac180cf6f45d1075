/** @jest-environment node */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { AppLoading } from '@/platform/busy';
import {
  API_CALL_NOT_SUCCESS_MESSAGE,
  API_CALL_TIMEOUT_MESSAGE,
  API_CALL_TOO_LARGE_MESSAGE,
} from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { ApiHelper } from './ApiHelper';

// Jest lifts these mocks above the imports, so `ApiHelper` already gets the mocked toast and its
// calls can be counted.
jest.mock('@/utils/toasts', () => ({ NormalToast: jest.fn() }));
// `escrowSecret` must not be empty, as `headersOf` leaves the header out without one.
jest.mock('@/settings', () => ({ settings: { escrowSecret: 'the-secret', servers: {} } }));

/**
 * A request as it came over the wire; `url` is the path with its query, still encoded.
 */
interface Received {
  method?: string;
  url?: string;
  headers: IncomingMessage['headers'];
  body: string;
}

let server: Server;
let host: string;
let received: Received[];
/**
 * What the server does with the next request: 'silence' leaves it open without an answer, 'cut'
 * drops the connection.
 */
let answer: { status: number; text: string } | 'silence' | 'cut';

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    // The body is read to its end before the request is recorded, so a test that has its answer
    // finds a complete entry.
    for await (const chunk of request) body += chunk;
    received.push({ method: request.method, url: request.url, headers: request.headers, body });
    if (answer === 'silence') return;
    if (answer === 'cut') return void response.destroy();
    response.writeHead(answer.status).end(answer.text);
  });
  // Port 0 lets the system pick a free one, which is why `host` can be read only once the server
  // listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // `close` waits for open connections, and kept-alive or unanswered ones would hold it up.
  server.closeAllConnections();
  server.close();
});

const log = jest.spyOn(console, 'log');

beforeEach(() => {
  jest.clearAllMocks();
  // A spy without an implementation of its own would still print.
  log.mockImplementation(() => {});
  received = [];
  // Counts as a success for reads and writes alike, so tests that look only at the request needn't
  // set an answer.
  answer = { status: 200, text: '{"isSuccess":true}' };
});

/**
 * A string is sent as it stands, which allows broken or empty JSON; anything else is serialised.
 */
const reply = (body: unknown, status = 200) => {
  answer = { status, text: typeof body === 'string' ? body : JSON.stringify(body) };
};

describe('requests', () => {
  // Unset and null members and empty lists leave no trace in the address, while false, 0 and ''
  // are sent. A list repeats its key with encoded brackets for each entry.
  test.each([
    ['unset and null members', { a: undefined, b: null, c: 1 }, '?c=1'],
    ['flags, zero and empty text', { a: false, b: 0, c: '' }, '?a=false&b=0&c='],
    ['lists', { ids: ['x', 'y'], none: [] }, '?ids%5B%5D=x&ids%5B%5D=y'],
    ['dates', { at: new Date(0) }, '?at=1970-01-01T00%3A00%3A00.000Z'],
    ['texts with marks', { k: '수학 & 영어' }, `?k=${encodeURIComponent('수학 & 영어')}`],
    ['nothing', {}, ''],
  ])('send %s of a query', async (_, query, expected) => {
    await ApiHelper.GetAsync({ host, path: '/p', query });
    expect(received[0]!.url).toBe(`/p${expected}`);
  });

  test('append the query to one that the path holds', async () => {
    await ApiHelper.GetAsync({ host, path: '/p?a=1', query: { b: 2 } });
    expect(received[0]!.url).toBe('/p?a=1&b=2');
  });

  // Null is kept in a body though it is dropped from a query; `JSON.stringify` leaves out
  // undefined members by itself.
  test('send the body as JSON, with its nulls and without its unset members', async () => {
    await ApiHelper.PatchAsync({ host, path: '/p', body: { a: null, b: undefined, c: [1] } });
    expect(received[0]).toMatchObject({ method: 'PATCH', body: '{"a":null,"c":[1]}' });
    expect(received[0]!.headers['content-type']).toBe('application/json');
  });

  test('carry the secret to the safe-payment server alone', async () => {
    // `headersOf` looks for 'escrow' anywhere in the host, so a path behind the one test server is
    // enough to tell the two apart.
    await ApiHelper.GetAsync({ host: `${host}/servers/escrow`, path: '/p' });
    await ApiHelper.GetAsync({ host: `${host}/servers/finance`, path: '/p' });
    expect(received.map(({ headers }) => headers['x-secret-key'])).toEqual([
      'the-secret',
      undefined,
    ]);
  });
});

describe('the busy overlay', () => {
  // Without `needLoading` the overlay follows `isWrite`, which is true for every method but GET; a
  // given value wins over both.
  test.each([
    ['GET', undefined, false],
    ['GET', true, true],
    ['POST', undefined, true],
    ['DELETE', undefined, true],
    ['POST', false, false],
  ] as const)('%s with needLoading %s: %s', async (method, needLoading, shows) => {
    // Not awaited yet: `ExecuteAsync` runs synchronously up to its first await and has taken its
    // hold by the next line.
    const result = ApiHelper.ExecuteAsync(method, { host, path: '/p', needLoading });
    expect(AppLoading.isBusy).toBe(shows);
    await result;
    expect(AppLoading.isBusy).toBe(false);
  });

  test('is down before a failure is told', async () => {
    answer = 'cut';
    const seen: boolean[] = [];
    // Notes the overlay at the moment of the toast. The single entry expected below also proves
    // that there was just one toast.
    jest.mocked(NormalToast).mockImplementationOnce(() => void seen.push(AppLoading.isBusy));
    await ApiHelper.PostAsync({ host, path: '/p' });
    expect(seen).toEqual([false]);
  });

  test('stays up for a longer change when a request of it has ended', async () => {
    // The hold of the test outlasts that of the request, which gives back only its own.
    const release = AppLoading.hold();
    await ApiHelper.PostAsync({ host, path: '/p' });
    expect(AppLoading.isBusy).toBe(true);
    // Without this the overlay would stay busy for the tests that follow.
    release();
  });
});

describe('replies', () => {
  // `isSuccess` decides if it isn't null, otherwise `is_success`, where the number 1 passes and
  // the text '1' doesn't. A reply with neither counts as success.
  test.each([
    [{ isSuccess: true }, true],
    [{ isSuccess: false }, false],
    [{ is_success: 1 }, true],
    [{ is_success: 0 }, false],
    [{ is_success: '1' }, false],
    [{ isSuccess: null, is_success: 1 }, true],
    [{ forceUpdate: {} }, true],
    [[], true],
  ])('%j counts as success: %s', async (body, isSuccess) => {
    reply(body);
    // A refusal keeps the status 200; only the toast and the body tell of it.
    expect(await ApiHelper.GetAsync({ host, path: '/p' })).toMatchObject({ statusCode: 200 });
    expect(NormalToast).toHaveBeenCalledTimes(isSuccess ? 0 : 1);
  });

  test('a refusal stays quiet for a caller that shows its message itself', async () => {
    reply({ isSuccess: false, systemMessage: '안 돼요' });
    // The flag silences the toast alone; the body still reaches the caller, who needs its message.
    const request = { host, path: '/p', needUsingAlertOrSystemMessage: true };
    expect((await ApiHelper.GetAsync(request)).body).toMatchObject({ systemMessage: '안 돼요' });
    expect(NormalToast).not.toHaveBeenCalled();
  });

  test('one level of HTML entities is undone', async () => {
    // `&amp;lt;` has to end as `&lt;` and not as `<`, so nothing is undone twice. An ampersand
    // written as a JSON escape counts as well, while `&quot;` stays as it is.
    reply('{"a":"&lt;b&gt; &amp;lt;","b":"1&nbsp;2","c":"\\u0026gt;","d":"\\"&quot;"}');
    const { body } = await ApiHelper.GetAsync({ host, path: '/p' });
    expect(body).toEqual({ a: '<b> &lt;', b: '1 2', c: '>', d: '"&quot;' });
  });

  test('an empty answer to a question is a success without a body', async () => {
    // Only a read may come back empty; the same answer to a write is a failure, as tested below.
    reply('', 204);
    expect(await ApiHelper.GetAsync({ host, path: '/p' })).toEqual({ statusCode: 204 });
    expect(NormalToast).not.toHaveBeenCalled();
  });

  test('null is missing, but its member can still be told from none', async () => {
    reply({ a: null, b: { c: null, d: [null, 0, { e: null }] }, f: '&lt;null' });
    const { body } = await ApiHelper.GetAsync({ host, path: '/p' });
    // `toStrictEqual` tells a member that is undefined from one that is absent, which `toEqual`
    // would not. In a list null is removed, so `[null, 0, …]` starts with 0.
    expect(body).toStrictEqual({
      a: undefined,
      b: { c: undefined, d: [0, { e: undefined }] },
      f: '<null',
    });
    reply('null');
    expect((await ApiHelper.GetAsync({ host, path: '/p' })).body).toBeUndefined();
  });
});

describe('failures', () => {
  // The first three are failures of the exchange, whose text is handed over in `untold`. A refusal
  // leaves it undefined, as the caller finds it in the body.
  test.each([
    ['cut', API_CALL_NOT_SUCCESS_MESSAGE],
    [{ status: 500, text: '' }, API_CALL_NOT_SUCCESS_MESSAGE],
    [{ status: 413, text: '' }, API_CALL_TOO_LARGE_MESSAGE],
    [{ status: 200, text: '{"isSuccess":false}' }, undefined],
  ])('%j is left to a caller that tells every failure itself', async (failure, untold) => {
    answer = failure as typeof answer;
    const result = await ApiHelper.PostAsync({ host, path: '/p', isQuiet: true });
    expect(result.untold).toBe(untold);
    expect(NormalToast).not.toHaveBeenCalled();
  });

  // Silences refusals only, so failures of the exchange still show a toast. It is a function
  // because `host` isn't set yet when `describe` runs.
  const quiet = () => ({ host, path: '/p', needUsingAlertOrSystemMessage: true });

  test('an error status: its body is dropped, its toast shows', async () => {
    reply({ systemMessage: 'inner' }, 500);
    const result = await ApiHelper.GetAsync(quiet());
    // The status is thrown before the body is parsed, so 'inner' appears nowhere. The result names
    // the status, the toast shows the usual text.
    expect(result).toEqual({ statusCode: 500, message: expect.stringContaining('500') });
    expect(NormalToast).toHaveBeenCalledWith(API_CALL_NOT_SUCCESS_MESSAGE);
  });

  test('no response', async () => {
    answer = 'cut';
    const result = await ApiHelper.GetAsync(quiet());
    // 404 is the default of `TransportError` where no status was received.
    expect(result).toEqual({ statusCode: 404, message: expect.any(String) });
    expect(NormalToast).toHaveBeenCalledWith(API_CALL_NOT_SUCCESS_MESSAGE);
  });

  test('a time-out after a minute', async () => {
    answer = 'silence';
    // These three stay real so that promises and the network go on. The clock must be faked before
    // the request starts, or its timer would be a real one.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
    const result = ApiHelper.PostAsync(quiet());
    // One millisecond short of the limit of 60,000 the request still has to wait; the next one
    // ends it.
    jest.advanceTimersByTime(59_999);
    expect(AppLoading.isBusy).toBe(true);
    jest.advanceTimersByTime(1);
    jest.useRealTimers();
    expect(await result).toEqual({ statusCode: 404, message: expect.any(String) });
    expect(NormalToast).toHaveBeenCalledWith(API_CALL_TIMEOUT_MESSAGE);
    expect(AppLoading.isBusy).toBe(false);
  });

  test.each(['before', 'while'])('cancelled %s it runs: nothing shows', async (when) => {
    answer = 'silence';
    const source = new AbortController();
    // A signal that is already aborted fires no further event, so `exchange` has to look at
    // `aborted` itself.
    if (when === 'before') source.abort();
    const result = ApiHelper.GetAsync({ host, path: '/p' }, source.signal);
    source.abort();
    // No message, unlike the other failures: the caller wanted this end.
    expect(await result).toEqual({ statusCode: 404 });
    expect(NormalToast).not.toHaveBeenCalled();
  });

  // A write needs a record as its answer; a read may do without. In the last row the answer would
  // be fine, but the query fails before anything is sent, and the overlay must come down all the
  // same.
  test.each([
    ['html', '<html>', {}],
    ['nothing', '', {}],
    ['null', 'null', {}],
    ['a list', '[]', {}],
    ['a yes to a query that cannot be written', '{"isSuccess":true}', { query: { amount: 1n } }],
  ])('a write that is answered with %s', async (_, text, more) => {
    reply(text);
    const result = await ApiHelper.PostAsync({ ...quiet(), ...more });
    // The 500 comes from `toFailure`, which gives it to each error that isn't a `TransportError`,
    // although the server answered 200.
    expect(result).toEqual({ statusCode: 500, message: API_CALL_NOT_SUCCESS_MESSAGE });
    expect(NormalToast).toHaveBeenCalledWith(API_CALL_NOT_SUCCESS_MESSAGE);
    expect(AppLoading.isBusy).toBe(false);
  });

  test('write neither secrets nor addresses to the console', async () => {
    // The connection is cut because only failures are logged.
    answer = 'cut';
    await ApiHelper.PostAsync({
      host: `${host}/escrow`,
      path: '/p',
      query: { newToken: 'push-token' },
    });
    // Without a logged line the next check would pass while proving nothing.
    expect(log).toHaveBeenCalled();
    expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret|push-token|127/);
  });
});
