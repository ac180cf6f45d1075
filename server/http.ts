import type { IncomingMessage, ServerResponse } from 'node:http';

const BODY_LIMIT = 50 * 1024 * 1024;

/** An answer with an error status, for what is wrong with the exchange and not with its content. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Query values are texts; lists travel as one `name[]=value` per element. */
export class Query {
  readonly values: Record<string, string | string[]> = {};

  constructor(params: URLSearchParams) {
    for (const [key, value] of params) {
      if (!key.endsWith('[]')) this.values[key] = value;
      else {
        const name = key.slice(0, -2);
        const held = this.values[name];
        this.values[name] = Array.isArray(held) ? [...held, value] : [value];
      }
    }
  }

  text(name: string): string | undefined {
    const value = this.values[name];
    return (Array.isArray(value) ? value[0] : value) || undefined;
  }

  list(name: string): string[] {
    const value = this.values[name];
    return Array.isArray(value) ? value : value ? [value] : [];
  }

  number(name: string): number | undefined {
    const text = this.text(name);
    const value = Number(text);
    return text === undefined || Number.isNaN(value) ? undefined : value;
  }

  flag(name: string): boolean {
    return this.text(name) === 'true';
  }

  get page(): number {
    return Math.max(1, Math.trunc(this.number('page') ?? 1));
  }
}

const read = (bytes: Uint8Array) => {
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    return new TextDecoder('euc-kr').decode(bytes);
  }
};

/** Payment pages post their forms in the old Korean encoding. */
const formWord = (text: string) => read(Buffer.from(unescape(text.replaceAll('+', ' ')), 'latin1'));

const readForm = (text: string) =>
  Object.fromEntries(
    text.split('&').map((pair) => {
      const [name, ...value] = pair.split('=');
      return [formWord(name), formWord(value.join('='))];
    }),
  );

export async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size <= BODY_LIMIT) chunks.push(chunk);
  }
  // Only now: whoever still sends does not hear the answer, and loses the connection.
  if (size > BODY_LIMIT) throw new HttpError(413, 'The body is larger than 50 MB');
  if (!size) return undefined;
  const text = Buffer.concat(chunks).toString('utf8');
  if (request.headers['content-type']?.startsWith('application/x-www-form-urlencoded')) {
    return readForm(text);
  }
  try {
    return JSON.parse(text);
  } catch {
    throw new HttpError(400, 'The body is not JSON');
  }
}

export function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  if (request.method !== 'OPTIONS') return false;
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, PATCH, PUT, DELETE, OPTIONS',
    'Access-Control-Allow-Headers':
      request.headers['access-control-request-headers'] ?? 'Content-Type, X-Secret-Key',
    'Access-Control-Max-Age': '600',
  });
  response.end();
  return true;
}

/** Where the servers' own files lie; replies name them by their full address. */
export const FILES = '/servers/files/';

type Write = (key: string, value: unknown) => unknown;

/** Servers write a missing fact as null, and name their files by the whole address. */
export const asServersWrite =
  (origin: string): Write =>
  (_key, value) => {
    if (value === undefined) return null;
    return typeof value === 'string' && value.startsWith('/servers/') ? origin + value : value;
  };

export function sendJson(response: ServerResponse, status: number, body: unknown, write?: Write) {
  response.writeHead(status, {
    'Content-Type': 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  response.end(body === undefined ? undefined : JSON.stringify(body, write));
}
