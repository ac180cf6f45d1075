import { useState } from 'react';

import type { LessonRequest } from '@/records/request';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import type { Id } from '@/utils/ids';

import { MyLessonRequestListState } from '../atoms/lessons';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';
import { useSessionData } from './useSessionData';

/**
 * The member's own lesson requests. With a tutor's id each request of a student or parent carries
 * the offer between the two, and the shared list holds the open ones alone.
 */
export function useMyLessonRequests(
  force?: boolean,
  tutorId?: Id,
  onError?: (systemMessage?: string) => void,
) {
  const { user, isTutor } = useLoginUser();
  const [allLessonRequestsWithTutor, setAllLessonRequestsWithTutor] = useState<LessonRequest[]>();
  const isWithTutor = tutorId !== undefined && !isTutor;

  const { value, setValue, isLoading, refetch } = useSessionData({
    key:
      tutorId === undefined ? 'my_lesson_requests' : ['my_tutor_lesson_requests', String(tutorId)],
    atom: MyLessonRequestListState,
    user,
    force,
    load: async ({ id }, signal) => {
      const { isSuccess, requests, systemMessage } = await (isWithTutor
        ? LessonRequestApiService.GetMyRequestWithTutor(id, tutorId, signal)
        : LessonRequestApiService.GetMyRequests(id, signal));
      if (isSuccess && requests) return requests;
      if (!signal.aborted) onError?.(systemMessage);
    },
    keep: (requests) => {
      if (isWithTutor) setAllLessonRequestsWithTutor(requests);
      store.set(
        MyLessonRequestListState,
        isWithTutor
          ? requests.filter(({ requirementState }) => requirementState !== 'not_needed')
          : requests,
      );
    },
  });

  return {
    isLoading,
    lessonRequests: value,
    allLessonRequestsWithTutor,
    setLessonRequests: setValue,
    setAllLessonRequestsWithTutor,
    refetch,
  };
}
