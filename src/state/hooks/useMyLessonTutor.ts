/*
 * Keeps the signed-in tutor's own introduction in a shared atom and tells apart one that is not
 * written from one that is not loaded. An empty object stands for the former: it reaches the
 * query's `data` but not the atom. Members who are not tutors cause no load of their own accord.
 */
import type { LessonTutor } from '@/records/tutor';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';

import { MyLessonTutorDetailState } from '../atoms/lessons';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';
import { useSessionData } from './useSessionData';

/** The introduction of the signed-in tutor. */
export function useMyLessonTutor(force?: boolean, onRefused?: (systemMessage?: string) => void) {
  const { user, isTutor } = useLoginUser();
  const { data, value, setValue, missing, refetch } = useSessionData<LessonTutor>({
    key: 'my_lesson_tutor',
    atom: MyLessonTutorDetailState,
    user,
    force,
    isWanted: isTutor,
    load: async ({ id }, signal) => {
      const { isSuccess, isUnanswered, tutor, systemMessage } =
        await LessonTutorApiService.GetMyTutor(id, signal);
      // Who has written none yet gets an empty one.
      if (isSuccess) return tutor ?? ({} as LessonTutor);
      if (!signal.aborted && !isUnanswered) onRefused?.(systemMessage);
    },
    // An empty introduction stays out of the atom, so that `value` remains undefined and `hasNone`
    // can be true.
    keep: (tutor, askedAt) =>
      Object.keys(tutor).length > 0 && store.set(MyLessonTutorDetailState, tutor, askedAt),
  });
  // Either the load brought the empty object, or the member is no tutor. A tutor whose load is
  // running or has failed has no `data` yet, and gets `missing` instead.
  const hasNone = !value && !!user && (!!data || !isTutor);
  return {
    lessonTutor: value,
    /** Nothing is written yet. */
    hasNone,
    missing: hasNone ? undefined : missing,
    setLessonTutor: setValue,
    refetch,
  };
}
