import { useCallback } from 'react';

import type { LessonTutor } from '@/records/tutor';
import type { Id } from '@/utils/ids';

import { type Form, modifyTutor } from '../changes/tutors';

/** Saves some fields of the tutor's own introduction, which show at once. */
export function useSaveTutorChanges(tutorId: Id | undefined, userId: Id | undefined) {
  return useCallback(
    (written: Partial<LessonTutor>, form?: Form) => modifyTutor({ tutorId, userId }, written, form),
    [tutorId, userId],
  );
}
