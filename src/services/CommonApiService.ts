/*
 * Offers the update check and the code loader of other modules under one name, and adds a call
 * that registers a code.
 */
import type { University } from '@/records/codes';
import { loadCommonCode } from '@/utils/codes';

import { path } from './query';
import { serverApi } from './serverApi';
import { StartApiService } from './StartApiService';

const api = serverApi('UserServer');

export const CommonApiService = {
  checkForcedUpdate: StartApiService.checkForcedUpdate,

  // The key serves twice: 'university' posts { university: value } to /common/university.
  registerCode: (key: string, value: unknown) =>
    api.post<{ university: University }>(path`/common/${key}`, { body: { [key]: value } }),

  getAllCode: loadCommonCode,
};
