import type { Query } from './http';
import type { Town } from './town';

/** One request to a server role, as its operations see it. */
export interface Call {
  town: Town;
  query: Query;
  params: Record<string, string>;
  /** A member of the JSON body; its absence is a refusal. */
  body<T>(name: string): T;
  /** The whole JSON body. */
  whole<T>(): Partial<T>;
}

/** Sent as it is: a file, or what a web page is made of. */
export class SentFile {
  readonly bytes: Buffer;

  constructor(
    content: string | Buffer,
    readonly type: string,
  ) {
    this.bytes = Buffer.from(content);
  }
}

export class HtmlPage extends SentFile {
  constructor(html: string) {
    super(html, 'text/html; charset=utf-8');
  }
}

/** What an operation answers beside the envelope; nothing is an empty success. */
export type Payload = Record<string, unknown> | SentFile | void;
export type Operation = (call: Call) => Payload;
export type Operations = Record<string, Operation>;

/** The server says no: the app gets the text, and whatever else the screen needs to explain it. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly extra: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

/** A refusal that screens tell in the server's own words, where others end in a general text. */
export const tellRefusal = (message: string) => new Refusal(message, { alertMessage: message });
