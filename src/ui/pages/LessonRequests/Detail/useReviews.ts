/*
 * Fetches the reviews and matchings that belong to a request and puts them into the shared
 * records.
 */
import { LessonReviewApiService, type LessonReviewList } from '@/services/LessonReviewApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { matchings, reviews } from '@/state/records';
import type { Id } from '@/utils/ids';

/** The reviews of the requester, and the viewer's own deals with them. */
export function useReviews(requestId: Id | undefined, userId: Id | undefined, isOwner: boolean) {
  const { data } = useSyncQuery<Partial<LessonReviewList>>(
    ['lesson_tutor_review', requestId, userId],
    async ({ signal }) => {
      if (!requestId || !userId) return;
      // Everyone but the owner asks for the hidden ones too.
      const query = { requestId, userId, needHidden: !isOwner };
      const reply = await LessonReviewApiService.GetList(query, signal);
      // A refused answer yields no data, so callers must cope with undefined.
      return reply.isSuccess ? reply : undefined;
    },
    { records: { reviews, matchings }, enabled: !!requestId && !!userId },
  );
  return data;
}
