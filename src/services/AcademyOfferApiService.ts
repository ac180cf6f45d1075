/*
 * Searches, lists, bookmarks and reports the jobs of academies, and blocks an academy for a user.
 * Blocking goes to the user server, everything else to the academy server. The searches, the lists
 * and the single job share one endpoint, where the query makes the difference: a `jobOfferId` for
 * one job, a `type` for a list of the tutor's own, neither for a search.
 */
import type { JobOffer } from '@/records/academy';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';
import { callAcademyServer } from './snakeCaseServer';

const users = serverApi('UserServer');

interface JobOfTutor {
  userId: Id;
  jobOfferId: Id;
}

/** What jobs are searched by. An absent member is no restriction. */
export interface JobOfferListQuery {
  page?: number;
  userId?: Id;
  keyword?: string;
  /** Whole states beside single cities. */
  stateIds?: string[];
  cityIds?: number[];
  salaryType?: string[];
  subjectIds?: string[];
}

/**
 * Callers hand over the finished query, with the user already named `tutorId`.
 */
const _GetList = (query: object, signal?: AbortSignal) =>
  callAcademyServer<{ data?: { list?: JobOffer[] } }, { list: JobOffer[] }>(
    'GET',
    '/jobOffer/renewlist',
    { query, signal },
    ({ data }) => ({ list: data?.list }),
  );

/**
 * Adding and removing send the same query to the same address; only the HTTP method tells them
 * apart.
 */
const _SaveBookmark = ({ userId, jobOfferId }: JobOfTutor, add: boolean) =>
  callAcademyServer(add ? 'POST' : 'DELETE', '/jobOffer/zzim', {
    query: { tutorId: userId, jobOfferId },
  });

/** The jobs that academies offer to tutors. */
export const AcademyOfferApiService = {
  // Asks the endpoint of the lists, but reads `data.item` where `_GetList` reads `data.list`.
  GetDetail: ({ userId, jobOfferId }: JobOfTutor, signal?: AbortSignal) =>
    callAcademyServer<{ data?: { item?: JobOffer } }, { item: JobOffer }>(
      'GET',
      '/jobOffer/renewlist',
      { query: { tutorId: userId, jobOfferId }, signal },
      ({ data }) => ({ item: data?.item }),
    ),

  // The server knows the user as `tutorId`, so `{ userId: 7, page: 2 }` is sent as `{ page: 2,
  // tutorId: 7 }`. Without a user `tutorId` is undefined.
  SearchList: ({ userId, ...query }: JobOfferListQuery, signal?: AbortSignal) =>
    _GetList({ ...query, tutorId: userId }, signal),
  GetBookmarkingList: (userId: Id, signal?: AbortSignal) =>
    _GetList({ tutorId: userId, type: 'zzim' }, signal),
  /** What academies have offered to the tutor. */
  GetReceivedList: (userId: Id, signal?: AbortSignal) =>
    _GetList({ tutorId: userId, type: 'get' }, signal),
  /** Those that the tutor has applied to. */
  GetCompletedList: (userId: Id, signal?: AbortSignal) =>
    _GetList({ tutorId: userId, type: 'done' }, signal),

  AddBookmark: (ids: JobOfTutor) => _SaveBookmark(ids, true),
  RemoveBookmark: (ids: JobOfTutor) => _SaveBookmark(ids, false),

  /** Blocks an academy, or with `state` false lifts the block. */
  block: ({ userId, academyId, state = true }: { userId: Id; academyId: Id; state?: boolean }) =>
    users.post('/api/user/block', {
      query: {
        userId,
        targetUserId: academyId,
        state,
        type: 'academy',
        needUsingAlertOrSystemMessage: true,
      },
    }),

  // The comment is sent in the query, not in a body.
  report: (query: { tutorId: Id; jobOfferId: Id; comment: string }) =>
    callAcademyServer('POST', '/jobOffer/report', { query }),
};
