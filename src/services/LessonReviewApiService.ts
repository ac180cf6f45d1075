import type { LessonMatching } from '@/records/matching';
import type { LessonReview, LessonReviewReply } from '@/records/review';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

export interface LessonReviewQuery {
  /** The viewer, if anybody has signed in. */
  userId?: Id;
  tutorId?: Id;
  requestId?: Id;
  needHidden?: boolean;
}

export interface LessonReviewList {
  reviews: LessonReview[];
  /** Share of the concluded deals that received a review. */
  percent: number;
  /** The viewer's own deals with the counterpart. */
  matchings: LessonMatching[];
}

const api = serverApi('LessonServer');

export const LessonReviewApiService = {
  GetList: (query: LessonReviewQuery, signal?: AbortSignal) =>
    api.get<LessonReviewList>('/api/lesson/review', { query, signal }),

  /** A new review, or another text of the one that the writer left on the same deal. */
  Save: (review: LessonReview) =>
    api.post<{ review: LessonReview }>('/api/lesson/review', { body: { review } }),

  SaveReviewReply: (reply: LessonReviewReply) =>
    api.post<{ reply: LessonReviewReply }>('/api/lesson/review/reply', { body: { reply } }),
  UpdateReviewReply: (reply: LessonReviewReply) =>
    api.patch<{ reply: LessonReviewReply }>('/api/lesson/review/reply', { body: { reply } }),
  RemoveReviewReply: (id: Id) => api.delete('/api/lesson/review/reply', { query: { id } }),
};
