import {
  LessonReviewApiService,
  type LessonReviewList,
  type LessonReviewQuery,
} from '@/services/LessonReviewApiService';

import { useOnReturn } from '../queries/useOnReturn';
import { useSyncQuery } from '../queries/useSyncQuery';
import { matchings, reviews } from '../records';

/**
 * The reviews of a tutor or a requester, and the viewer's own deals with them: both may have moved
 * on when the page is returned to. Nothing loads until it is known whose.
 */
export function useReviews(query: LessonReviewQuery, isKnown = !!query.userId) {
  const enabled = isKnown && !!(query.requestId || query.tutorId);
  const load = useSyncQuery<Partial<LessonReviewList>>(
    ['lesson_tutor_review', query],
    async ({ signal }) => {
      const reply = await LessonReviewApiService.GetList(query, signal);
      return reply.isSuccess ? reply : undefined;
    },
    { records: { reviews, matchings }, enabled },
  );
  useOnReturn(() => void (enabled && load.refetch()));
  return load;
}
