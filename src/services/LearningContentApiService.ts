/*
 * Finds learning files and keeps a member's bookmarks, cart and purchases. The file lists all go
 * through _GetContents, and the named ones differ just in the searchType they add. Bookmarks and
 * cart work likewise: one base call takes a flag, and an Add and Remove pair sets it. The base
 * calls are exported too, under their underscore names.
 */
import type { LearningContentCategory } from '@/records/codes';
import type { LearningContentFile } from '@/records/learningContent';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import { callerFindsOut, serverApi } from './serverApi';

interface FileSearch {
  userId?: Id;
  searchTab?: string;
  categories?: Id[];
  keyword?: string;
  page?: number;
}

interface FileOfUser {
  userId: Id;
  fileId: Id;
}

interface FilesOfUser {
  userId: Id;
  fileIds: Id[];
}

const api = serverApi('LearningContentServer');

/**
 * The same address gives one file when GetContent sends a fileId, so a search must not carry one.
 */
const _GetContents = (query: FileSearch & { searchType?: string }, signal?: AbortSignal) =>
  api.get<{ list: LearningContentFile[]; totalCount: number }>('/api/learningcontent/file', {
    query,
    signal,
  });

/**
 * Returns a function: contentsOf('my') makes a search that adds searchType 'my' to each query. It
 * stands after the spread, so a caller's own value cannot win.
 */
const contentsOf = (searchType: string) => (query: FileSearch, signal?: AbortSignal) =>
  _GetContents({ ...query, searchType }, signal);

/**
 * Adding and removing are both a POST; `isBookmark` tells them apart.
 */
const _SaveBookmark = ({ userId, fileId }: FileOfUser, isBookmark: boolean) =>
  api.post('/api/learningcontent/bookmark', { query: { userId, fileId, isBookmark } });

/**
 * Takes many files in one call, unlike the bookmark, and spreads callerFindsOut, which the
 * bookmark does without.
 */
const _SaveCart = (query: FilesOfUser & { isCart: boolean }) =>
  api.post('/api/learningcontent/cart', { query, ...callerFindsOut });

export const LearningContentApiService = {
  GetCategories: (userRole?: UserRole, type?: string, signal?: AbortSignal) =>
    api.get<{ list: LearningContentCategory[] }>('/api/learningcontent/category', {
      query: { type, userRole },
      needUsingAlertOrSystemMessage: true,
      signal,
    }),

  _GetContents,
  // Its type leaves out searchType, so a plain search sends none.
  GetContents: (query: FileSearch, signal?: AbortSignal) => _GetContents(query, signal),
  GetRankingContents: contentsOf('ranking'),
  GetMyContents: contentsOf('my'),
  GetPopularContents: contentsOf('popular'),
  GetMembershipContents: contentsOf('membership'),
  // Here the signal comes before the page, the reverse of the usual order, so that callers without
  // paging can leave the page out.
  GetCartContents: (userId: Id, signal?: AbortSignal, page?: number) =>
    _GetContents({ userId, searchType: 'cart', page }, signal),

  GetContent: ({ fileId, userId }: { fileId: Id; userId?: Id }, signal?: AbortSignal) =>
    api.get<{ item: LearningContentFile }>('/api/learningcontent/file', {
      query: { fileId, userId },
      signal,
    }),

  _SaveBookmark,
  AddBookmark: (file: FileOfUser) => _SaveBookmark(file, true),
  RemoveBookmark: (file: FileOfUser) => _SaveBookmark(file, false),

  _SaveCart,
  AddCart: (query: FilesOfUser) => _SaveCart({ ...query, isCart: true }),
  RemoveCart: (query: FilesOfUser) => _SaveCart({ ...query, isCart: false }),

  // Takes the same ids as the cart calls but sends no flag, and does not itself take the files out
  // of the cart.
  Purchase: (query: FilesOfUser) =>
    api.post('/api/learningcontent/purchase', { query, ...callerFindsOut }),

  getMembershipPrice: (userId: Id, os: 'android' | 'ios', signal?: AbortSignal) =>
    api.get<{ price: number }>('/api/learningcontent/membership/price', {
      query: { userId, os },
      signal,
    }),
};
