import { useEffect, useState } from 'react';

import {
  type AvailableReviewForm,
  LessonReputationApiService,
} from '@/services/LessonReputationApiService';
import type { Id } from '@/utils/ids';

import { EscrowAvailabeReviewState } from '../atoms/escrow';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

/**
 * Which reputation notes the member may leave about a counterpart. An answer without any leaves the
 * last one in place.
 */
export function useAvailableReviewForm(
  tutorId?: Id,
  requestId?: Id,
  offerId?: Id,
  classId?: Id,
  onFail?: (systemMessage?: string) => void,
): AvailableReviewForm {
  const { user } = useLoginUser({ required: false });
  const [available, setAvailable] = useState<AvailableReviewForm>({});
  const userId = user?.id;

  const { refetch } = useSyncQuery(
    ['available_review_form', userId, tutorId, requestId, offerId, classId],
    async ({ signal }) => {
      if (!userId || !(tutorId || requestId || offerId || classId)) return;
      const { isSuccess, systemMessage, consulting_and_demo, class_and_finish } =
        await LessonReputationApiService.GetAvailableReviewForm(
          userId,
          tutorId,
          requestId,
          offerId,
          classId,
          signal,
        );
      if (signal.aborted) return;
      if (!isSuccess || !(consulting_and_demo || class_and_finish)) return onFail?.(systemMessage);
      const answer = { consulting_and_demo, class_and_finish };
      store.set(EscrowAvailabeReviewState, answer);
      setAvailable(answer);
    },
    { enabled: false },
  );

  useEffect(() => {
    if (userId) void refetch();
  }, [userId, tutorId, requestId, offerId, classId, refetch]);

  return available;
}
