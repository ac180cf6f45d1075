import { useCallback } from 'react';

import { useLiveChatList } from '@/contexts/LiveChat';
import type { ChatModuleType } from '@/records/chat';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { useLoginUser } from '@/state/session/useLoginUser';

/** The member's rooms: with students, parents and tutors, or with academies. */
export function useChatRooms(moduleType: ChatModuleType) {
  const { user } = useLoginUser({ required: false });
  const { id: userId, userRole } = user ?? {};

  const load = useCallback(
    async (signal: AbortSignal) => {
      if (!userId || !userRole) return;
      if (moduleType === 'academy') {
        const { isSuccess, list } = await AcademyApiService.GetApplies(userId, signal);
        return isSuccess ? list : undefined;
      }
      const query = { moduleType, userRole, userId };
      const { isSuccess, rooms } = await ChatApiService.GetList(query, signal);
      return isSuccess ? rooms : undefined;
    },
    [moduleType, userId, userRole],
  );
  const key = moduleType === 'academy' ? 'academyChatList' : 'lessonTutorChatList';
  return useLiveChatList(moduleType, key, load);
}
