/*
 * Reads and changes posts, replies, likes, scraps and alarms on the community server. The address
 * names the thing and the HTTP method the action, so /api/community alone serves list, detail,
 * creation, change and removal. A written post or reply travels whole in the body, while ids and
 * switches travel in the query. Calls that create, change or delete a post or reply spread
 * callerFindsOut into their options; likes, scraps and alarms do not.
 */
import type {
  CommunityCategory,
  CommunityItem,
  CommunityListQuery,
  CommunityReply,
  CommunitySalonTheme,
  CommunityType,
  CommunityUser,
} from '@/records/community';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi } from './serverApi';

/** A post or a reply, and who looks at it. */
interface Seen {
  userId?: Id;
  id: Id;
}

/** Of a post, or of all new posts in a salon. */
interface AlarmSwitch {
  userId: Id;
  isOff: boolean;
  id?: Id;
  type?: CommunityType;
  salonThemeId?: number;
}

const api = serverApi('CommunityServer');

export const CommnunityGalleryApiService = {
  GetCategoryList: (type: CommunityType, signal?: AbortSignal) =>
    api.get<{ list: CommunityCategory[] }>('/api/community/category', { query: { type }, signal }),

  // GetDetailData asks the same address, so the content of the query alone tells a list from a
  // single post.
  GetGalleryList: (query: CommunityListQuery, signal?: AbortSignal) =>
    api.get<{ list: CommunityItem[] }>('/api/community', { query, signal }),

  SendGalleryWrite: (community: CommunityItem) =>
    api.post('/api/community', { body: { community }, ...callerFindsOut }),

  // No id goes beside the body, so `community` itself has to tell which post is meant.
  ModifyGalleryWrite: (community: CommunityItem) =>
    api.patch('/api/community', { body: { community }, ...callerFindsOut }),

  GetSalonList: (userId: Id, signal?: AbortSignal) =>
    api.get<{ list: CommunitySalonTheme[] }>('/api/community/theme', {
      query: { userId },
      signal,
    }),

  /** A success without a post: there is none by that id. */
  GetDetailData: (query: Seen, signal?: AbortSignal) =>
    api.get<{ community: CommunityItem }>('/api/community', { query, signal }),

  // Sends the wanted state and not a toggle: `isLike: false` takes a like back through the same
  // POST.
  DoGalleryLike: (query: Seen & { isLike: boolean }) => api.post('/api/community/like', { query }),

  DoGalleryScrap: (query: Seen & { isScrap: boolean }) =>
    api.post('/api/community/scrap', { query }),

  GetGalleryLikeList: (id: Id, userId: Id, signal?: AbortSignal) =>
    api.get<{ list: CommunityUser[] }>('/api/community/like', { query: { id, userId }, signal }),

  DeleteGallery: (id: Id, userId: Id) =>
    api.delete('/api/community', { query: { id, userId }, ...callerFindsOut }),

  SetGalleryNotification: (query: AlarmSwitch) => api.post('/api/community/alarm', { query }),

  // The `id` is that of the reply here, not of the post it belongs to.
  DoGalleryReplyLike: (query: Seen & { isLike: boolean }) =>
    api.post('/api/community/reply/like', { query }),

  GetReplyLikeList: (id: Id, userId: Id, signal?: AbortSignal) =>
    api.get<{ list: CommunityUser[] }>('/api/community/reply/like', {
      query: { id, userId },
      signal,
    }),

  SendGalleryReply: (reply: CommunityReply) =>
    api.post('/api/community/reply', { body: { reply }, ...callerFindsOut }),

  ModifyGalleryReply: (reply: CommunityReply) =>
    api.patch('/api/community/reply', { body: { reply }, ...callerFindsOut }),

  DeleteGalleryReply: (id: Id, userId: Id) =>
    api.delete('/api/community/reply', { query: { id, userId }, ...callerFindsOut }),
};
