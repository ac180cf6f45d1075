import type { University } from '@/records/codes';
import { loadCommonCode } from '@/utils/codes';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('UserServer');

export const CommonApiService = {
  registerCode: (key: string, value: unknown) =>
    api.post<{ university: University }>(path`/common/${key}`, { body: { [key]: value } }),

  getAllCode: loadCommonCode,
};
