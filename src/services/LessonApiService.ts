/*
 * Serves bookmarks of tutors, partner academies and safe places for lessons from the lesson
 * server. Most calls hand on what the client returns. Those that go through getRequired send the
 * request themselves and test the reply: if it is missing or lacks its main part, the caller gets
 * a failure built by toFailureResult instead. The reviews of places spread the local
 * callerFindsOut, which sets both reporting options.
 */
import type { AcademyBanner, PartnerAcademy } from '@/records/academy';
import type { State } from '@/records/codes';
import type {
  SafePlace,
  SafePlaceCommonCodes,
  SafePlaceDetail,
  SafePlaceReport,
  SafePlaceReview,
  SafePlaceSearchQuery,
} from '@/records/safePlace';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { type CallOptions, serverApi, type ServiceResult, toFailureResult } from './serverApi';

interface TutorBookmark {
  userId: Id;
  targetTutorId: Id;
}

/**
 * `address` is always there by type, but its three parts may each be absent.
 */
interface PlaceSearchReply {
  list: SafePlace[];
  address: { stateId?: string; cityId?: number; townId?: number };
  item: unknown;
  avgX: number;
  avgY: number;
}

const api = serverApi('LessonServer');

/** The caller first looks whether it has arrived all the same, and then tells the reason. */
const callerFindsOut = { needUsingAlertOrSystemMessage: true, isQuiet: true };

/**
 * The chosen method is called on its own, not as a member of `api`, so post and delete must work
 * without `this`.
 */
const _SaveBookmark = (query: TutorBookmark, add: boolean) =>
  (add ? api.post : api.delete)('/api/lesson/bookmark', { query });

/** A reply that fails the test counts as none, so its own message does not reach the caller. */
async function getRequired<Payload>(
  address: string,
  options: CallOptions,
  isComplete: (reply: ServiceResult<Payload>) => unknown,
): Promise<ServiceResult<Payload>> {
  // Uses `send` because it gives the whole result, which toFailureResult needs further down; get
  // would leave just the reply.
  const result = await api.send('GET', address, options);
  // The cast checks nothing at run time; the test in the next step is what decides whether the
  // body is used.
  const reply = result.body as ServiceResult<Payload> | undefined;
  // An empty list is truthy and passes such a test as `reply.academies`, so no hits still count as
  // a success, while a missing list does not.
  return reply && isComplete(reply) ? reply : (toFailureResult(result) as ServiceResult<Payload>);
}

export const LessonApiService = {
  _SaveBookmark,
  AddBookmark: (query: TutorBookmark) => _SaveBookmark(query, true),
  RemoveBookmark: (query: TutorBookmark) => _SaveBookmark(query, false),

  // `ver` is set after the spread and wins over one in the query.
  async GetAcademyAdBanner(query: object, signal?: AbortSignal) {
    // The reply calls the list `banner`, so it is taken apart and rebuilt with the name `list`.
    // After a failure `list` may be undefined, so look at isSuccess first.
    const { isSuccess, systemMessage, banner } = await getRequired<{ banner: AcademyBanner[] }>(
      '/api/lesson/academy/adBanner',
      { query: { ...query, ver: 2 }, signal },
      (reply) => reply.banner,
    );
    return { isSuccess, systemMessage, list: banner };
  },

  GetAcademyAddress: (signal?: AbortSignal) =>
    getRequired<{ addresses: State[] }>(
      '/api/lesson/academy/address',
      { signal },
      (reply) => reply.addresses,
    ),

  // State and city go into the address and, as the query is passed whole, into the query as well.
  // State 3 and city 14 give /api/lesson/academy/3/14.
  GetAcademyListByAddress: (
    query: { stateId: Id; cityId: Id; userId?: Id; page?: number },
    signal?: AbortSignal,
  ) =>
    getRequired<{ academies: PartnerAcademy[]; totalCount: number }>(
      path`/api/lesson/academy/${query.stateId}/${query.cityId}`,
      { query, signal },
      (reply) => reply.academies,
    ),

  // Uses api.get, so a reply without an academy is not turned into a failure as it is in the list
  // call.
  getAcademyDetailForTutee: (academyId: Id, userId: Id | undefined, signal?: AbortSignal) =>
    api.get<{ academy: PartnerAcademy }>(path`/api/lesson/academy/${academyId}`, {
      query: { userId },
      signal,
    }),

  RecommendAcademy: (query: { userId?: Id; stateId?: Id; cityId?: Id; name: string }) =>
    api.post('/api/lesson/academy/recommend', { query, needUsingAlertOrSystemMessage: true }),

  // A POST to the academy's own address, which getAcademyDetailForTutee reads, so the method alone
  // makes it a request for a consultation.
  sendReservationConsultingRequest: (userId: Id, academyId: Id) =>
    api.post(path`/api/lesson/academy/${academyId}`, { query: { userId }, isQuiet: true }),

  reportSafeTutoringPlace: (report: SafePlaceReport) =>
    api.post('/api/lesson/place/report', {
      body: { report },
      needUsingAlertOrSystemMessage: true,
    }),

  // The test is isSuccess itself: a refusal is replaced by a built failure, but a success without
  // a list passes.
  GetSafeTutoringPlace: (query: SafePlaceSearchQuery, signal?: AbortSignal) =>
    getRequired<PlaceSearchReply>(
      '/api/lesson/place',
      { query, signal },
      (reply) => reply.isSuccess,
    ),

  // The member is optional here, while the common codes below require one.
  GetSafeTutoringPlaceDetail: (userId: Id | undefined, placeId: Id, signal?: AbortSignal) =>
    api.get<{ item: SafePlaceDetail }>('/api/lesson/place/detail', {
      query: { placeId, userId },
      signal,
    }),

  GetSafeTutoringPlaceCommon: (userId: Id, signal?: AbortSignal) =>
    api.get<{ item: SafePlaceCommonCodes }>('/api/lesson/place/common', {
      query: { userId },
      signal,
    }),

  ReviewSafeTutoringPlace: (review: SafePlaceReview) =>
    api.post<{ review: SafePlaceReview }>('/api/lesson/place/review', {
      body: { review },
      ...callerFindsOut,
    }),

  // Same address and body as a new review; PATCH marks the change, and the review itself has to
  // tell which one is meant.
  ModifyReviewSafeTutoringPlace: (review: SafePlaceReview) =>
    api.patch<{ review: SafePlaceReview }>('/api/lesson/place/review', {
      body: { review },
      ...callerFindsOut,
    }),
};
