import type { LoginUser } from '@/records/user';
import type { Id } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

import { serverApi, type ServiceResult, toFailureResult } from './serverApi';

/** The lowest store build that each platform may run; 0 for no minimum. */
export interface ForcedUpdate {
  androidVer?: number;
  iosVer?: number;
}

type LoginUserResult = ServiceResult<{ user: LoginUser; isRefused: boolean; isOffline: boolean }>;

const api = serverApi('UserServer');
const admin = serverApi('AdminServer');

/** What each start asks for: the first script holds these rows, and no others of their servers. */
export const StartApiService = {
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

  /** Goes out unseen, until it has succeeded, and changes nothing that a page shows. */
  UpdateFcmToken: (userId: Id, newToken?: string, oldToken?: string) =>
    api.patch('/api/user/fcmToken', {
      query: { userId },
      body: { newToken, oldToken },
      isWrite: false,
      isQuiet: true,
    }),

  /**
   * `isRefused`: the server has answered, and serves no such member. `isOffline`: nothing has
   * answered, not even with an error, or only a page, such as that of a hotel's network.
   */
  async Init(userId: Id, signal?: AbortSignal): Promise<LoginUserResult> {
    const request = { query: { userId }, signal, isQuiet: true };
    const result = await api.send('GET', '/api/user/init', request);
    const reply = result.body as LoginUserResult | undefined;
    return reply
      ? { ...reply, isRefused: reply.isSuccess === false }
      : {
          ...toFailureResult(result),
          isOffline: result.statusCode < 500 || result.message === API_CALL_NOT_SUCCESS_MESSAGE,
        };
  },

  getMemberCount: (signal?: AbortSignal) =>
    api.get<{ tuteeCount: number; parentCount: number; tutorCount: number }>(
      '/api/setting/membercount',
      { signal },
    ),
};
