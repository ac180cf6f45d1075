/*
 * Builds the loader for a member's chat rooms and hands it to the live list of the module. Academy
 * rooms are taken from the member's applications, the others come straight from the chat service.
 */
import { useCallback } from 'react';

import { useLiveChatList } from '@/contexts/LiveChat';
import type { AcademyApplyItem, ChatModuleType, ChatRoom } from '@/records/chat';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { chatLists } from '@/state/changes/chats';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Parser } from '@/utils/Parser';

/**
 * An array of none or one, so that `flatMap` drops applications without a room: three
 * applications, one of them without, give two rooms. The rest of the application stays with its
 * room as `jobApply`.
 */
const roomOf = ({ chat_room, ...jobApply }: AcademyApplyItem): ChatRoom[] =>
  chat_room ? [{ ...Parser.convertAcademyChatRoom(chat_room), jobApply }] : [];

/** The member's rooms: with students, parents and tutors, or with academies. */
export function useChatRooms(moduleType: ChatModuleType) {
  const { user } = useLoginUser({ required: false });
  const { id: userId, userRole } = user ?? {};

  const load = useCallback(
    async (signal: AbortSignal) => {
      if (!userId || !userRole) return;
      if (moduleType === 'academy') {
        const { isSuccess, list } = await AcademyApiService.GetApplies(userId, signal);
        return isSuccess ? list?.flatMap(roomOf) : undefined;
      }
      const query = { moduleType, userRole, userId };
      const { isSuccess, rooms } = await ChatApiService.GetList(query, signal);
      return isSuccess ? rooms : undefined;
    },
    [moduleType, userId, userRole],
  );
  return useLiveChatList(moduleType, chatLists[moduleType], load);
}
