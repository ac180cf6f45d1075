/*
 * Reads a member's own community data with one GET; `ver: 1` stands after the spread, so a
 * caller's query cannot replace it.
 */
import type { CommunityMyInfo, CommunityType } from '@/records/community';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

const api = serverApi('CommunityServer');

export const CommnunityApiService = {
  GetMyInfo: (
    query: { userId: Id; type?: CommunityType; themeId?: number },
    signal?: AbortSignal,
  ) => api.get<CommunityMyInfo>('/api/community/info', { query: { ...query, ver: 1 }, signal }),
};
