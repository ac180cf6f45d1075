import { useEffect } from 'react';

import { useUnreadChatMessage } from '@/contexts/LiveChat/useUnreadChatMessage';
import { useAppState } from '@/platform/appState';
import { messaging } from '@/platform/push';
import { UserApiService } from '@/services/UserApiService';
import type { Id } from '@/utils/ids';

interface Props {
  userId: Id;
  onUnreadCount: (count: number) => void;
}

/**
 * Draws nothing. Each return to the app tells the server that the member is here, and asks for
 * unread messages.
 */
export function OnlineReport({ userId, onUnreadCount }: Props) {
  const isInFront = useAppState() === 'active';
  const { totalCount, refetch } = useUnreadChatMessage();

  useEffect(() => {
    if (!isInFront) return;
    void UserApiService.sendUserOnline(userId);
    void refetch();
  }, [isInFront, userId, refetch]);

  useEffect(() => {
    messaging.setBadge(totalCount);
    onUnreadCount(totalCount);
  }, [totalCount, onUnreadCount]);

  return null;
}
