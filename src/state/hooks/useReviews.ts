import {
  LessonReviewApiService,
  type LessonReviewList,
  type LessonReviewQuery,
} from '@/services/LessonReviewApiService';

import { useSyncQuery } from '../queries/useSyncQuery';
import { matchings, reviews } from '../records';

/**
 * The reviews of a tutor or a requester, and the viewer's own deals with them. Nothing loads until
 * it is known whose.
 */
export const useReviews = (query: LessonReviewQuery, isKnown = !!query.userId) =>
  useSyncQuery<Partial<LessonReviewList>>(
    ['lesson_tutor_review', query],
    async ({ signal }) => {
      const reply = await LessonReviewApiService.GetList(query, signal);
      return reply.isSuccess ? reply : undefined;
    },
    {
      records: { reviews, matchings },
      enabled: isKnown && !!(query.requestId || query.tutorId),
    },
  );
