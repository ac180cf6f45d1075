import { useCallback } from 'react';

import type { LessonTutor } from '@/records/tutor';
import type { Id } from '@/utils/ids';

import { modifyTutor } from '../changes/tutors';

/**
 * Saves some fields of the tutor's own introduction. They show at once; what comes second tells how
 * the record reads where the server calls them otherwise.
 */
export function useSaveTutorChanges(tutorId: Id | undefined, userId: Id | undefined) {
  return useCallback(
    (changes: object, shown?: Partial<LessonTutor>) =>
      modifyTutor({ tutorId, userId }, changes, shown),
    [tutorId, userId],
  );
}
