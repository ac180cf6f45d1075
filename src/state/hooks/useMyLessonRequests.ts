/*
 * Serves two views of the member's requests from one load. What was loaded stays whole in the
 * query cache, under a key of its own for each tutor, while the atom shared by all screens gets
 * the list that `keep` makes of it. With a tutor in view the two can differ, so each has its own
 * setter.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { SetStateAction } from 'react';

import type { LessonRequest } from '@/records/request';
import { isOpen } from '@/rules/request';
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
  onRefused?: (systemMessage?: string) => void,
) {
  const { user, isTutor } = useLoginUser();
  const queryClient = useQueryClient();
  // A tutor who passes an id still gets the plain list, without the offer between the two.
  const isWithTutor = tutorId !== undefined && !isTutor;
  // As a string, the id 5 and the id '5' lead to the same entry.
  const key =
    tutorId === undefined ? ['my_lesson_requests'] : ['my_tutor_lesson_requests', String(tutorId)];

  const { value, setValue, data, missing, missingAnswer, refetch } = useSessionData({
    key,
    atom: MyLessonRequestListState,
    user,
    force,
    load: async ({ id }, signal) => {
      const { isSuccess, isUnanswered, requests, systemMessage } = await (isWithTutor
        ? LessonRequestApiService.GetMyRequestWithTutor(id, tutorId, signal)
        : LessonRequestApiService.GetMyRequests(id, signal));
      if (isSuccess && requests) return requests;
      // Neither an aborted load nor one without an answer is a refusal, so the caller hears of
      // neither.
      if (!signal.aborted && !isUnanswered) onRefused?.(systemMessage);
    },
    keep: (requests, askedAt) =>
      store.set(
        MyLessonRequestListState,
        isWithTutor ? requests.filter(isOpen) : requests,
        askedAt,
      ),
  });

  // The shared list may be there already from another screen, but without the offers. With a
  // tutor, only this query's own answer counts as having them.
  return {
    missing: isWithTutor ? missingAnswer : missing,
    lessonRequests: value,
    allLessonRequestsWithTutor: (isWithTutor && data) || undefined,
    setLessonRequests: setValue,
    // Writes the cache entry and leaves the atom alone. If `next` gives undefined, the query
    // client keeps what it holds.
    setAllLessonRequestsWithTutor: (next: SetStateAction<LessonRequest[] | undefined>) =>
      queryClient.setQueryData<LessonRequest[]>(key, (held) =>
        typeof next === 'function' ? next(held) : next,
      ),
    refetch,
  };
}
