/*
 * Reads what one member has written, scrapped and replied in the community, a page at a time. The
 * member's id is part of the address, so just the page number is left for the query. Writings and
 * scraps come as posts, replies as a record of their own.
 */
import type { CommunityItem, CommunityReply } from '@/records/community';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('CommunityServer');

export const CommnunityMyActivityApiService = {
  GetMyWrite: (userId: Id, page: number, signal?: AbortSignal) =>
    api.get<{ list: CommunityItem[] }>(path`/api/community/${userId}/write`, {
      query: { page },
      signal,
    }),

  GetMyScrap: (userId: Id, page: number, signal?: AbortSignal) =>
    api.get<{ list: CommunityItem[] }>(path`/api/community/${userId}/scrap`, {
      query: { page },
      signal,
    }),

  GetMyReply: (userId: Id, page: number, signal?: AbortSignal) =>
    api.get<{ list: CommunityReply[] }>(path`/api/community/${userId}/reply`, {
      query: { page },
      signal,
    }),
};
