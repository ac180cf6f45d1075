import { useEffect, useState } from 'react';

import type { LessonMatching } from '@/records/matching';
import type { LessonReview } from '@/records/review';
import { LessonReviewApiService } from '@/services/LessonReviewApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import type { Id } from '@/utils/ids';

/** The reviews of the requester, and the viewer's own deals with them. */
export function useReviews(requestId: Id | undefined, userId: Id | undefined, isOwner: boolean) {
  const [reviews, setReviews] = useState<LessonReview[]>([]);
  const [matchings, setMatchings] = useState<LessonMatching[]>([]);

  const { refetch } = useSyncQuery(
    ['lesson_tutor_review', requestId, userId],
    async ({ signal }) => {
      if (!requestId || !userId) return;
      const reply = await LessonReviewApiService.GetList(
        { requestId, userId, needHidden: !isOwner },
        signal,
      );
      if (signal.aborted) return;
      const isListed = reply.isSuccess && reply.reviews;
      setReviews((isListed && reply.reviews) || []);
      if (isListed && reply.matchings) setMatchings(reply.matchings);
    },
    { enabled: false },
  );
  useEffect(() => {
    if (requestId && userId) void refetch();
  }, [requestId, userId, refetch]);

  return { reviews, matchings };
}
