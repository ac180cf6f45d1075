import { useAtomValue } from 'jotai';

import { ChatApiService } from '@/services/ChatApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';

import { askForCount } from './answers';
import { UnreadCountsSelector } from './unread';

/** How much is unread in the chats, and a way to ask the server for it. */
export function useUnreadChatMessage() {
  const userId = useAtomValue(LoginUserIDState);
  const { refetch } = useSyncQuery(
    ['ChatMessageCount', userId],
    async ({ signal }) => {
      if (!userId) return;
      const take = askForCount();
      const answer = await ChatApiService.GetUnreadChatMessage(userId, undefined, signal);
      if (answer.isSuccess) take(answer);
      return answer.isSuccess || undefined;
    },
    { staleTime: 60_000 },
  );
  return { refetch, ...useAtomValue(UnreadCountsSelector) };
}
