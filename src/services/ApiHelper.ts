import { AppLoading } from '@/platform/busy';
import { settings } from '@/settings';
import {
  API_CALL_NOT_SUCCESS_MESSAGE,
  API_CALL_TIMEOUT_MESSAGE,
  API_CALL_TOO_LARGE_MESSAGE,
} from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { addQuery, type QueryValues } from './query';
import { isLogicalSuccess, isRecord, parseReply } from './reply';

export type HttpMethod = 'GET' | 'POST' | 'PATCH' | 'DELETE' | 'PUT';

export interface ApiRequest {
  /** Base address of a server. */
  host?: string;
  path: string;
  query?: QueryValues;
  body?: object;
  /** Changes something; without a value every method but GET does. */
  isWrite?: boolean;
  /** Raises the busy overlay; without a value every write does. */
  needLoading?: boolean;
  /** The caller shows the message of a refusal itself. */
  needUsingAlertOrSystemMessage?: boolean;
  /** The caller tells every failure itself, also that no answer came. */
  isQuiet?: boolean;
}

export interface ApiResult {
  statusCode: number;
  /** Only of a 2xx answer. */
  body?: unknown;
  /** Only of a failure that nobody asked for. */
  message?: string;
  /** What a quiet request has left to its caller to say. */
  untold?: string;
}

const TIMEOUT = 60_000;

const TOO_LARGE = 413;

/** What the member reads, where it isn't the usual text. */
const told: Partial<Record<TransportError['kind'], string>> = {
  timeout: API_CALL_TIMEOUT_MESSAGE,
  size: API_CALL_TOO_LARGE_MESSAGE,
};

/** A failure of the exchange itself; its text may be shown to the user. */
class TransportError extends Error {
  constructor(
    readonly kind: 'status' | 'size' | 'network' | 'timeout' | 'cancelled',
    message: string,
    readonly statusCode = 404,
  ) {
    super(message);
  }
}

function headersOf({ host, body }: ApiRequest): Record<string, string> {
  return {
    ...(host?.includes('escrow') &&
      settings.escrowSecret && { 'X-Secret-Key': settings.escrowSecret }),
    ...(body && { 'Content-Type': 'application/json' }),
  };
}

async function exchange(method: HttpMethod, request: ApiRequest, signal?: AbortSignal) {
  const url = addQuery(`${request.host ?? ''}${request.path}`, request.query);
  const init = { method, headers: headersOf(request), body: JSON.stringify(request.body) };

  const abort = new AbortController();
  const cancel = () => abort.abort();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    cancel();
  }, TIMEOUT);
  signal?.addEventListener('abort', cancel);
  if (signal?.aborted) cancel();

  try {
    const response = await fetch(url, { ...init, signal: abort.signal });
    const text = await response.text();
    return { statusCode: response.status, isOk: response.ok, text };
  } catch {
    if (signal?.aborted) throw new TransportError('cancelled', 'The request was cancelled.');
    if (isLate) throw new TransportError('timeout', '서버의 응답이 늦어지고 있습니다.');
    throw new TransportError('network', '서버에 연결할 수 없습니다.');
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

function toFailure(error: unknown, tell: (text: string) => void): ApiResult {
  if (!(error instanceof TransportError)) {
    console.log('api failure', error instanceof Error ? error.name : typeof error);
    tell(API_CALL_NOT_SUCCESS_MESSAGE);
    return { statusCode: 500, message: API_CALL_NOT_SUCCESS_MESSAGE };
  }
  const { kind, message, statusCode } = error;
  console.log('api failure', kind, message);
  if (kind === 'cancelled') return { statusCode };
  tell(told[kind] ?? API_CALL_NOT_SUCCESS_MESSAGE);
  return { statusCode, message };
}

/** The one HTTP client of the app. It tells failures in its result and never throws. */
export class ApiHelper {
  static isSuccess({ statusCode }: ApiResult): boolean {
    return statusCode >= 200 && statusCode < 300;
  }

  static GetAsync(request: ApiRequest, signal?: AbortSignal) {
    return ApiHelper.ExecuteAsync('GET', request, signal);
  }

  static PostAsync(request: ApiRequest, signal?: AbortSignal) {
    return ApiHelper.ExecuteAsync('POST', request, signal);
  }

  static PatchAsync(request: ApiRequest, signal?: AbortSignal) {
    return ApiHelper.ExecuteAsync('PATCH', request, signal);
  }

  static PutAsync(request: ApiRequest, signal?: AbortSignal) {
    return ApiHelper.ExecuteAsync('PUT', request, signal);
  }

  static DeleteAsync(request: ApiRequest, signal?: AbortSignal) {
    return ApiHelper.ExecuteAsync('DELETE', request, signal);
  }

  static async ExecuteAsync(
    method: HttpMethod,
    request: ApiRequest,
    signal?: AbortSignal,
  ): Promise<ApiResult> {
    const { isWrite = method !== 'GET', needLoading = isWrite } = request;
    let untold: string | undefined;
    const tell = request.isQuiet ? (text: string) => void (untold = text) : NormalToast;
    // A request inside a longer change must not lower the overlay of that change.
    const release = needLoading ? AppLoading.hold() : undefined;
    try {
      const { statusCode, isOk, text } = await exchange(method, request, signal).finally(release);
      if (statusCode === TOO_LARGE)
        throw new TransportError('size', API_CALL_TOO_LARGE_MESSAGE, statusCode);
      if (!isOk) {
        const message = `요청을 처리하지 못했습니다. (${statusCode})`;
        throw new TransportError('status', message, statusCode);
      }
      const body = parseReply(text);
      if (isWrite && !isRecord(body)) throw new TypeError('A write needs an answer.');
      if (!isLogicalSuccess(body) && !request.needUsingAlertOrSystemMessage) {
        tell(API_CALL_NOT_SUCCESS_MESSAGE);
      }
      return { statusCode, body };
    } catch (error) {
      return { ...toFailure(error, tell), untold };
    }
  }
}
