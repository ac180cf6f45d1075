import { type ServerRole, settings } from '@/settings';

import { ApiHelper, type ApiRequest, type ApiResult, type HttpMethod } from './ApiHelper';
import { isLogicalSuccess } from './reply';

/** What every service answers. Whoever writes ends a failure with `sayRefusal`. */
export type ServiceResult<Payload = unknown> = {
  isSuccess: boolean;
  systemMessage?: string;
  alertMessage?: string;
  /** The exchange failed, and the client has said so. The server may have done it all the same. */
  isUnanswered?: boolean;
  /** A refusal of which the client has said in general that it failed. */
  isTold?: boolean;
  /** What the client would have said of it, had the request not been quiet. */
  untold?: string;
} & Partial<Payload>;

/** For a write whose caller first looks whether it has arrived all the same, and then tells why not. */
export const callerFindsOut = { isQuiet: true };

export interface CallOptions extends Omit<ApiRequest, 'host' | 'path'> {
  signal?: AbortSignal;
}

/** The answer of an exchange that brought no reply. */
export const toFailureResult = ({ message, untold }: ApiResult): ServiceResult => ({
  isSuccess: false,
  systemMessage: message,
  isUnanswered: true,
  untold,
});

/** By its request: the client tells a refusal unless the caller does. */
export const isTold = (
  { body }: ApiResult,
  { isQuiet, needUsingAlertOrSystemMessage: isLeft }: CallOptions = {},
) => (!isQuiet && !isLeft && !isLogicalSuccess(body)) || undefined;

type Call = <Payload = unknown>(
  path: string,
  options?: CallOptions,
) => Promise<ServiceResult<Payload>>;

export interface ServerApi {
  get: Call;
  post: Call;
  patch: Call;
  delete: Call;
  /** The exchange as it went, for operations that make their own answer of it. */
  send: (method: HttpMethod, path: string, options?: CallOptions) => Promise<ApiResult>;
}

let followUnclearWrite: () => unknown = () => {};

/** Sets what runs after a write that has not clearly succeeded, before its caller goes on. */
export const afterUnclearWrites = (run: () => unknown) => {
  followUnclearWrite = run;
};

const writesOnTheWay = new Set<Promise<unknown>>();

/** Ends once the writes that are on their way now are answered; nothing without any. */
export const untilWritesAnswered = () =>
  writesOnTheWay.size > 0 ? Promise.allSettled(writesOnTheWay) : undefined;

/** The calls to one server: `const api = serverApi('LessonServer')`, then a line per operation. */
export function serverApi(role: ServerRole): ServerApi {
  const host = settings.servers[role];
  // What the escrow server alerts of it has refused, even where it calls that a success.
  const isRefused = (reply: unknown) =>
    role === 'EscrowServer' && !!(reply as ServiceResult).alertMessage;

  const send: ServerApi['send'] = async (method, path, { signal, ...request } = {}) => {
    const exchange = ApiHelper.ExecuteAsync(method, { host, path, ...request }, signal);
    const { isWrite = method !== 'GET' } = request;
    if (isWrite) writesOnTheWay.add(exchange);
    try {
      const result = await exchange;
      const { body } = result;
      const isClear = !!body && isLogicalSuccess(body) && !isRefused(body);
      if (isWrite && !isClear) await followUnclearWrite();
      return result;
    } finally {
      writesOnTheWay.delete(exchange);
    }
  };

  const call =
    (method: HttpMethod): Call =>
    async <Payload>(path: string, options?: CallOptions) => {
      const result = await send(method, path, options);
      if (!result.body) return toFailureResult(result) as ServiceResult<Payload>;
      const reply = result.body as ServiceResult<Payload>;
      const told = isTold(result, options) && { isTold: true };
      return isRefused(reply) || told ? { ...reply, ...told, isSuccess: false } : reply;
    };

  return {
    get: call('GET'),
    post: call('POST'),
    patch: call('PATCH'),
    delete: call('DELETE'),
    send,
  };
}
