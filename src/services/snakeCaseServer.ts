/*
 * Translates the replies of servers that write their members in snake case into the result the
 * other services give. An exchange goes through the shared client of its role, which also keeps
 * track of writes; without a body it ends as a failure and `read` is not called.
 */
import type { ServerRole } from '@/settings';

import type { HttpMethod } from './ApiHelper';
import {
  type CallOptions,
  isTold,
  serverApi,
  type ServiceResult,
  toFailureResult,
} from './serverApi';

/** How the older servers reply. */
interface SnakeCaseReply {
  is_success?: number;
  system_message?: string;
  alertMessage?: string;
  data?: unknown;
}

/** The exchanges with such a server; `read` takes the payload out of the reply. */
function snakeCaseServer(role: ServerRole) {
  const api = serverApi(role);
  return async <Reply = unknown, Payload = unknown>(
    method: HttpMethod,
    address: string,
    options: CallOptions,
    read?: (reply: Partial<Reply>) => Partial<Payload>,
  ): Promise<ServiceResult<Payload>> => {
    const result = await api.send(method, address, options);
    if (!result.body) return toFailureResult(result) as ServiceResult<Payload>;
    const reply = result.body as SnakeCaseReply & Partial<Reply>;
    // The payload is spread last, so a member that `read` returns wins over those above it, even
    // isSuccess.
    return {
      isSuccess: reply.is_success === 1,
      systemMessage: reply.system_message,
      alertMessage: reply.alertMessage,
      isTold: isTold(result, options),
      ...read?.(reply),
    } as ServiceResult<Payload>;
  };
}

export const callAcademyServer = snakeCaseServer('AcademyServerOld');
export const callOldServer = snakeCaseServer('OldServer');
