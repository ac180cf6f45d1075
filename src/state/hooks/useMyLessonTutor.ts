import { LessonTutorApiService } from '@/services/LessonTutorApiService';

import { MyLessonTutorDetailState } from '../atoms/lessons';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** The introduction of the signed-in tutor. */
export function useMyLessonTutor(force?: boolean, onError?: (systemMessage?: string) => void) {
  const { user, isTutor } = useLoginUser();
  const { value, setValue, isFetching, refetch } = useSessionData({
    key: 'my_lesson_tutor',
    atom: MyLessonTutorDetailState,
    user,
    force,
    isWanted: isTutor,
    load: async ({ id }, signal) => {
      const { isSuccess, tutor, systemMessage } = await LessonTutorApiService.GetMyTutor(
        id,
        signal,
      );
      if (isSuccess) return tutor && Object.keys(tutor).length > 0 ? tutor : undefined;
      if (!signal.aborted) onError?.(systemMessage);
    },
  });
  return { isFetching, lessonTutor: value, setLessonTutor: setValue, refetch };
}
