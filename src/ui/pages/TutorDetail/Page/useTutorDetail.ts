import { useEffect } from 'react';

import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { tutors, useDetail, useRecord } from '@/state/records';
import type { Id } from '@/utils/ids';

interface Options {
  /** False: nobody has signed in yet who could be told of the tutor. */
  isReady?: boolean;
  onRefused?: (systemMessage: string) => void;
}

/**
 * The tutor as the server tells this viewer. Until then `known` may hold what a list tells, which
 * is enough to say who it is.
 */
export function useTutorDetail(
  tutorId: Id | undefined,
  viewerId: Id | undefined,
  { isReady = true, onRefused }: Options = {},
) {
  const tutor = useDetail(tutors, tutorId);
  const listed = useRecord(tutors, tutorId);
  const { missing, refetch: reload } = useSyncQuery<LessonTutor>(
    ['tutor', tutorId],
    async ({ signal }) => {
      if (tutorId === undefined) return;
      const { isSuccess, isUnanswered, tutor, systemMessage } =
        await LessonTutorApiService.GetDetail({ tutorId, userId: viewerId }, signal);
      if (isSuccess && tutor) return tutor;
      if (systemMessage && !isUnanswered && !signal.aborted) onRefused?.(systemMessage);
    },
    { records: tutors, enabled: false },
  );

  useEffect(() => {
    if (isReady && tutorId !== undefined) void reload();
  }, [isReady, tutorId, viewerId, reload]);

  if (tutor) return { tutor, known: tutor, reload };
  const known = listed?.user?.nickname && !missing?.hasFailed ? listed : undefined;
  return { known, missing, reload };
}
