import type { LessonReputation, ReputationType } from '@/records/review';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

export type AvailableReviewForm = Partial<Record<ReputationType, boolean>>;

const api = serverApi('LessonServer');

export const LessonReputationApiService = {
  Add: (reputation: LessonReputation) =>
    api.post('/api/lesson/reputation', { body: { reputation } }),

  /** Which notes the member may leave about the counterpart that the other ids name. */
  GetAvailableReviewForm: (
    userId: Id,
    tutorId?: Id,
    requestId?: Id,
    offerId?: Id,
    classId?: Id,
    signal?: AbortSignal,
  ) =>
    api.get<AvailableReviewForm>('/api/lesson/reputation', {
      query: { userId, tutorId, requestId, offerId, classId },
      signal,
    }),
};
