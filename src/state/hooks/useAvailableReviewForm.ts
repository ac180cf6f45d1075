/*
 * Asks the server which notes are open to the member and keeps the answer in component state,
 * labelled with the counterpart it is about. The query is disabled and started by hand, when an id
 * changes and when the screen is returned to.
 */
import { useEffect, useState } from 'react';

import {
  type AvailableReviewForm,
  LessonReputationApiService,
} from '@/services/LessonReputationApiService';
import type { Id } from '@/utils/ids';

import { useOnReturn } from '../queries/useOnReturn';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';

/**
 * One shared object, so that the result keeps its identity from render to render while there is no
 * answer.
 */
const none: AvailableReviewForm = {};

/**
 * Which reputation notes the member may leave about a counterpart. An answer without any leaves the
 * last one about the same counterpart in place.
 */
export function useAvailableReviewForm(
  tutorId?: Id,
  requestId?: Id,
  offerId?: Id,
  classId?: Id,
  onFail?: (systemMessage?: string) => void,
): AvailableReviewForm {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  // The offer and the class are left out, so another class of the same tutor goes on showing the
  // held answer.
  const counterpart = [userId, tutorId, requestId].join(' ');
  const [answer, setAnswer] = useState({ about: counterpart, available: none });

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
      // A success without any note ends here too: `onFail` is called, and the state is not
      // overwritten.
      if (!isSuccess || !(consulting_and_demo || class_and_finish)) {
        return void onFail?.(systemMessage);
      }
      const available = { consulting_and_demo, class_and_finish };
      setAnswer({ about: counterpart, available });
      return available;
    },
    { enabled: false },
  );

  useEffect(() => {
    if (userId) void refetch();
  }, [userId, tutorId, requestId, offerId, classId, refetch]);
  useOnReturn(() => void (userId && refetch()));

  // Comparing during the render hides an old answer at once; an effect that resets it would show
  // it for one more render.
  return answer.about === counterpart ? answer.available : none;
}
