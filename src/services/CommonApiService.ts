import type { University } from '@/records/codes';
import { loadCommonCode } from '@/utils/codes';

import { path } from './query';
import { serverApi } from './serverApi';

/** The lowest store build that each platform may run; 0 for no minimum. */
export interface ForcedUpdate {
  androidVer?: number;
  iosVer?: number;
}

const api = serverApi('UserServer');
const admin = serverApi('AdminServer');

export const CommonApiService = {
  registerCode: (key: string, value: unknown) =>
    api.post<{ university: University }>(path`/common/${key}`, { body: { [key]: value } }),

  getAllCode: loadCommonCode,

  /** Without a reply no build is too old; a reply may lack the versions. */
  async checkForcedUpdate() {
    const { body, message } = await admin.send('GET', '/api/admin/ForceUpdate');
    const reply = body as { forceUpdate?: ForcedUpdate } | undefined;
    return {
      isSuccess: false,
      systemMessage: message,
      forceUpdate: reply ? reply.forceUpdate : { androidVer: 0, iosVer: 0 },
    };
  },
};
