import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import type { Id } from '@/utils/ids';

import { useSyncMutation } from '../queries/useSyncMutation';

/** Saves some fields of the tutor's own introduction. */
export function useSaveTutorChanges(
  tutorId: Id | undefined,
  userId: Id | undefined,
  _options?: object,
) {
  const { mutate } = useSyncMutation(
    ['modifyTutorInfo', tutorId, userId],
    async (changes: object) => {
      if (tutorId === undefined || userId === undefined) return;
      await LessonTutorApiService.ModifyTutor(tutorId, userId, changes);
    },
  );
  return mutate;
}
