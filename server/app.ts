/*
 * Runs one HTTP server that plays several server roles, next to a control API, files, a hub and,
 * if asked, the web build. `serve` sorts requests by path; one for a role is read, recorded,
 * checked against a plan held by the control and then, unless the plan cuts it short, run by the
 * role's router. A `Refusal` becomes an envelope with status 200, while other errors travel up to
 * the single catch in `createLocalServers` and become an HTTP status. The roles share the town
 * that `control` holds, looked up for each request.
 */
import { timingSafeEqual } from 'node:crypto';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Refusal, SentFile, type Call } from './call';
import { Control } from './control';
import { sendBytes, sendFile, sendWebBuild } from './files';
import {
  allowOtherOrigins,
  asServersWrite,
  FILES,
  HttpError,
  Query,
  readBody,
  sendJson,
} from './http';
import { attachHub } from './hub';
import { roles, type Role } from './roles';
import { createRouter } from './router';
import type { ScenarioName } from './scenarios';

export interface Options {
  scenario?: ScenarioName;
  /** The folder of the production web build, served beside the servers. */
  webBuild?: string;
  escrowSecret?: string;
  sendSms?: (phoneNumber: string, code: string) => void;
}

/**
 * Built once on load and shared by all servers made here; what differs between them, the town,
 * comes in with each call.
 */
const routers = Object.fromEntries(
  Object.entries(roles).map(([name, { operations }]) => [name, createRouter(operations)]),
);

function isSecret(given: string | string[] | undefined, secret: string) {
  const [a, b] = [Buffer.from(String(given ?? '')), Buffer.from(secret)];
  // `timingSafeEqual` throws on buffers of unequal length, so the lengths, counted in bytes, are
  // compared first.
  return a.length === b.length && timingSafeEqual(a, b);
}

function addressOf({ url = '/' }: IncomingMessage) {
  try {
    const { pathname, searchParams } = new URL(url, 'http://localhost');
    // Both `new URL` and `decodeURIComponent` throw on input they cannot read, which makes it a
    // 400 here instead of a 500.
    return { pathname, path: decodeURIComponent(pathname), query: new Query(searchParams) };
  } catch {
    throw new HttpError(400, 'The address is not well formed');
  }
}

/** Members of the body by name; an absent one is the caller's mistake. */
const bodyOf = (body: unknown): Pick<Call, 'body' | 'whole'> => ({
  body: <T>(name: string) => {
    const value = (body as Record<string, unknown> | undefined)?.[name];
    // Null counts as absent too, but 0, false and an empty text pass.
    if (value == null) throw new Refusal(`요청에 ${name} 값이 없어요.`);
    return value as T;
  },
  whole: <T>() => (body ?? {}) as Partial<T>,
});

export function createLocalServers(options: Options = {}): Server {
  const control = new Control(options.scenario ?? 'default', options.sendSms ?? (() => {}));

  function operate(
    name: string,
    role: Role,
    method: string,
    path: string,
    call: Omit<Call, 'params'>,
  ) {
    // Outside the `try`, and an `HttpError` besides, so an unknown path ends as a 404 and not as
    // an envelope.
    const match = routers[name](method, path);
    if (!match) throw new HttpError(404, `No ${method} ${path} on the ${name} server`);
    try {
      const payload = match.handler({ ...call, params: match.params });
      return payload instanceof SentFile ? payload : role.envelope(true, '', payload ?? {});
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return role.envelope(false, error.message, error.extra);
    }
  }

  async function serveRole(
    request: IncomingMessage,
    response: ServerResponse,
    name: string,
    path: string,
    query: Query,
  ) {
    const role = roles[name];
    const method = request.method ?? 'GET';
    const body = await readBody(request);
    const { 'x-secret-key': secret, ...headers } = request.headers;
    // The record tells that a secret was sent, but not which.
    const shown = { ...headers, ...(secret && { 'x-secret-key': '(hidden)' }) };
    const told = { path: decodeURIComponent(path), query: query.values, body, headers: shown };
    // Recorded ahead of the secret check and the operation, so calls that are then refused or cut
    // off are listed as well.
    control.record({ role: name, method, ...told });

    const plan = control.take(name, method, path);
    if (plan?.delayMs) await wait(plan.delayMs);
    const answer = (status: number, reply: unknown) =>
      sendJson(response, status, reply, asServersWrite(`http://${request.headers.host}`));
    const isPlanned = plan && (plan.status !== undefined || plan.body !== undefined);
    // Status 0 stands for a lost connection: the socket is closed without an answer. A plan with a
    // body but no status answers 200.
    const answerAsPlanned = () =>
      plan?.status === 0 ? void request.socket.destroy() : answer(plan?.status ?? 200, plan?.body);
    // Without `done` the operation never runs. With it, the operation takes effect first and the
    // planned answer replaces its reply, as when a server did the work but its answer got lost.
    if (isPlanned && !plan.done) return answerAsPlanned();
    if (name === 'escrow' && options.escrowSecret && !isSecret(secret, options.escrowSecret)) {
      return answer(200, role.envelope(false, '허용되지 않은 요청이에요.', {}));
    }
    const call = { town: control.town, query, ...bodyOf(body) };
    const reply = operate(name, role, method, path, call);
    if (isPlanned) return answerAsPlanned();
    return reply instanceof SentFile ? sendBytes(response, reply, plan?.half) : answer(200, reply);
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    if (allowOtherOrigins(request, response)) return;
    const { pathname, path, query } = addressOf(request);
    if (path.startsWith('/control/')) return control.answer(request, response, pathname, query);
    if (path.startsWith(FILES)) {
      return sendFile(response, path.slice(FILES.length), control.town.pictures);
    }
    // Matched on the address before decoding, so an encoded slash splits nothing:
    // `/servers/user/api/a%2Fb` gives `user` and `/api/a%2Fb`.
    const [, name, rest] = /^\/servers\/([^/]+)(\/.*)?$/.exec(pathname) ?? [];
    // Asked before the role check, so a POST that the hub greets reaches no role and is not
    // recorded by `serveRole`.
    const greeting = request.method === 'POST' && hub.negotiate(pathname);
    if (greeting) return sendJson(response, 200, greeting);
    if (name) {
      // `hasOwn` keeps inherited names such as `__proto__` from passing for a role.
      if (!Object.hasOwn(roles, name)) throw new HttpError(404, `No server role ${name}`);
      return serveRole(request, response, name, rest ?? '/', query);
    }
    if (options.webBuild) return sendWebBuild(response, options.webBuild, path);
    throw new HttpError(404, 'Not found');
  }

  const server = createServer((request, response) => {
    serve(request, response).catch((error: unknown) => {
      const known = error instanceof HttpError;
      if (!known) console.error(`${request.method} ${request.url?.split('?')[0]}`, error);
      // Once the headers are out the status cannot change; closing the connection is what still
      // tells the client that the answer is incomplete.
      if (response.headersSent) return response.destroy();
      sendJson(response, known ? error.status : 500, { message: known ? error.message : 'Failed' });
    });
  });
  // `serve` uses `hub` although it is set only here: requests arrive after this function has
  // returned the server and someone has made it listen.
  const hub = attachHub(server, control);
  return server;
}
