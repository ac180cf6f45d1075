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

/** A page for a web view, or a script or drawing on one, sent as it is. */
export class HtmlPage {
  constructor(
    readonly html: string,
    readonly type = 'text/html',
  ) {}
}

/** What an operation answers beside the envelope; nothing is an empty success. */
export type Payload = Record<string, unknown> | HtmlPage | void;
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
