import type { LessonRequest, RequestRequirementState } from '@/records/request';
import type { Id } from '@/utils/ids';

import { withKeyword } from './keyword';
import { path } from './query';
import { serverApi } from './serverApi';

const api = serverApi('LessonServer');

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (Array.isArray(value) && value.length === 0);

export const LessonRequestApiService = {
  GetList(query: object, signal?: AbortSignal) {
    const filled = Object.fromEntries(Object.entries(query).filter(([, value]) => !isEmpty(value)));
    const search = withKeyword('/api/lesson/request', filled);
    return api.get<{ list: LessonRequest[] }>(search.address, { query: search.query, signal });
  },

  GetMyRequests: (userId: Id, signal?: AbortSignal) =>
    api.get<{ requests: LessonRequest[] }>(path`/api/lesson/request/${userId}`, { signal }),

  GetMyRequestWithTutor: (userId: Id, tutorId: Id, signal?: AbortSignal) =>
    api.get<{ requests: LessonRequest[] }>(path`/api/lesson/request/${userId}`, {
      query: { tutorId },
      signal,
    }),

  GetDetail: (query: { requestId: Id; userId?: Id }, signal?: AbortSignal) =>
    api.get<{ item: LessonRequest }>('/api/lesson/request', { query, signal }),

  Add: (userId: Id, request: object) =>
    api.post<{ request: LessonRequest }>('/api/lesson/request', {
      body: { request: { user: { id: userId }, ...request } },
    }),

  Modify: (request: object) =>
    api.patch<{ request: LessonRequest }>('/api/lesson/request', { body: { request } }),

  Lift: (requestId: Id, userId: Id) =>
    api.patch('/api/lesson/request/lift', {
      query: { requestId, userId },
      needUsingAlertOrSystemMessage: true,
    }),

  /** "finish" closes the request, "start" opens it again. */
  StateChange: (state: 'finish' | 'start', requestId: Id, userId: Id) =>
    api.patch<{ requirementState: RequestRequirementState }>(path`/api/lesson/request/${state}`, {
      query: { requestId, userId },
      needUsingAlertOrSystemMessage: true,
    }),

  /** For all requests of the member. */
  UpdateState: (userId: Id, state: RequestRequirementState) =>
    api.patch('/api/lesson/request/state', { query: { userId, state } }),
};
