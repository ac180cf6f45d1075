import { useEffect } from 'react';

import { useUnreadChatMessage } from '@/contexts/LiveChat/useUnreadChatMessage';
import { useAppState } from '@/platform/appState';
import { messaging } from '@/platform/push';
import { UserApiService } from '@/services/UserApiService';
import { loadUser } from '@/state/session/session';
import type { Id } from '@/utils/ids';

import { badgeText } from './badge';

interface Props {
  userId: Id;
  onUnread: (badge: string | undefined) => void;
}

/**
 * Draws nothing. Each return to the app tells the server that the member is here, and asks for
 * unread messages.
 */
export function OnlineReport({ userId, onUnread }: Props) {
  const isInFront = useAppState() === 'active';
  const { totalCount, refetch } = useUnreadChatMessage();

  useEffect(() => {
    if (!isInFront) return;
    void UserApiService.sendUserOnline(userId).then(({ isSuccess, isUnanswered }) => {
      // The member may be gone or suspended by now, which the record tells.
      if (!isSuccess && !isUnanswered) void loadUser();
    });
    void refetch();
  }, [isInFront, userId, refetch]);

  useEffect(() => {
    messaging.setBadge(totalCount);
    onUnread(badgeText(totalCount));
  }, [totalCount, onUnread]);

  return null;
}
