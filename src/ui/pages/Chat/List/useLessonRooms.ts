/*
 * Builds a loader of lesson rooms for the logged-in user and hands it to the live chat list, whose
 * result it returns.
 */
import { useCallback } from 'react';

import { useLiveChatList } from '@/contexts/LiveChat';
import { ChatApiService } from '@/services/ChatApiService';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The member's rooms with students, parents and tutors. */
export function useLessonRooms() {
  const { user } = useLoginUser({ required: false });
  const { id: userId, userRole } = user ?? {};
  const load = useCallback(
    async (signal: AbortSignal) => {
      // Without a user nothing is asked; undefined, as after a failed answer, keeps this apart
      // from an empty list.
      if (!userId || !userRole) return;
      const { isSuccess, rooms } = await ChatApiService.GetList(
        { moduleType: 'lesson', userRole, userId },
        signal,
      );
      return isSuccess ? rooms : undefined;
    },
    [userId, userRole],
  );
  return useLiveChatList('lesson', 'lessonTutorChatList', load);
}
