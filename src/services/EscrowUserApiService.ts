import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('EscrowServer');

export const EscrowUserApiService = {
  /** Whether the member may withdraw: not while lessons paid safely still run. */
  checkExit: ({ userId }: { userId: Id }, signal?: AbortSignal) =>
    api.get<{ canExitState: boolean }>(path`/api/user/${userId}/check/exit`, {
      query: { userId },
      signal,
    }),
};
