import type { HttpMethod } from './ApiHelper';
import { type CallOptions, serverApi, type ServiceResult, toFailureResult } from './serverApi';

/** The academy server's own form of a reply. */
interface SnakeCaseReply {
  is_success?: number;
  system_message?: string;
  data?: unknown;
}

const api = serverApi('AcademyServerOld');

/** One exchange with the academy server; `read` takes the payload out of the reply. */
export async function callAcademyServer<Reply = unknown, Payload = unknown>(
  method: HttpMethod,
  address: string,
  options: CallOptions,
  read?: (reply: Partial<Reply>) => Partial<Payload>,
): Promise<ServiceResult<Payload>> {
  const result = await api.send(method, address, options);
  if (!result.body) return toFailureResult(result) as ServiceResult<Payload>;
  const reply = result.body as SnakeCaseReply & Partial<Reply>;
  return {
    isSuccess: reply.is_success === 1,
    systemMessage: reply.system_message,
    ...read?.(reply),
  } as ServiceResult<Payload>;
}
