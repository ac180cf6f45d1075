import type { TutoringAuthMyInfo } from '@/records/verification';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const TutoringAuthApiService = {
  GetTutoringAuthMyInfo: (userId: Id, signal?: AbortSignal) =>
    api.get<TutoringAuthMyInfo>('/api/user/authentication/businessDoc/my', {
      query: { userId },
      signal,
    }),
};
