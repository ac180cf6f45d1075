import { useAtom } from 'jotai';
import { useEffect, useMemo } from 'react';

import type { ChatModuleType } from '@/records/chat';
import { ChatApiService } from '@/services/ChatApiService';
import { UnreadChatMessageState } from '@/state/atoms/chat';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

import { GlobalUnreadMessages } from './globals';
import { countUnread } from './unreadCounts';

interface Options {
  /** Loads when the screen opens, too. */
  needFetch?: boolean;
  moduleType?: ChatModuleType;
}

/** The unread counts of the chat rooms, kept in step with the pushes that arrive. */
export function useUnreadChatMessage({ needFetch = false, moduleType }: Options = {}) {
  const { user } = useLoginUser({ required: false });
  const [unread, setUnread] = useAtom(UnreadChatMessageState);
  const userId = user?.id;

  const { refetch } = useSyncQuery(
    ['ChatMessageCount', userId, moduleType],
    async ({ signal }) => {
      if (!userId) return;
      const answer = await ChatApiService.GetUnreadChatMessage(userId, moduleType, signal);
      // Also an answer like the last one takes back what pushes have added meanwhile.
      if (!answer.isSuccess) return;
      const unread = { lesson: answer.lesson ?? [], academy: answer.academy ?? [] };
      setUnread(unread);
      return unread;
    },
    { staleTime: 60_000 },
  );

  useEffect(() => {
    if (needFetch) void refetch();
  }, [needFetch, refetch]);

  useEffect(() => {
    GlobalUnreadMessages.value = unread;
    GlobalUnreadMessages.set = setUnread;
  }, [unread, setUnread]);

  const counts = useMemo(() => countUnread(unread, user), [unread, user]);
  return { refetch, ...counts };
}
