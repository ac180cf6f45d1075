import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const SettingApiService = {
  /** Withdraws the account for good. */
  ExitUser: (userId: Id, type: string, ment: string) =>
    api.post('/api/setting/exitmember', { body: { exit: { userId, type, ment } } }),
};
