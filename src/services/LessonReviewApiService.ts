import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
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
};
