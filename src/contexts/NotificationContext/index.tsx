import { createContext, type PropsWithChildren, useEffect, useMemo } from 'react';

import { followPush } from '@/contexts/LiveChat/followPush';
import { GlobalChatRoom } from '@/contexts/LiveChat/globals';
import { FirebaseHelper, messaging } from '@/platform/push';
import { LoginUserIDState } from '@/state/atoms/session';
import { hearOfPost } from '@/state/changes/posts';
import { loadUser } from '@/state/session/session';
import { store } from '@/state/store';
import { UserService } from '@/storage/UserService';

import { followNotice } from './followNotice';
import { type Notice, noticeOf } from './notice';
import { NoticeBanner } from './NoticeBanner';
import { useNoticeBanner } from './useNoticeBanner';

export { followNotice } from './followNotice';
export type { Notice } from './notice';

export const NotificationContext = createContext({ showNotification: (_notice: Notice) => {} });

/** Receives the pushes while the app runs, and shows a notice over the screens for some of them. */
export function NotificationProvider({ children }: PropsWithChildren) {
  const { notice, top, dismiss, showNotification } = useNoticeBanner();

  useEffect(() => {
    FirebaseHelper.startForegroundReceiver();
    messaging.register().catch(() => console.warn('The push service is not available.'));
    const stops = [
      FirebaseHelper.startTokenUpdater((fcmToken) => void UserService.updateUser({ fcmToken })),
      messaging.onMessage((notification) => {
        // A token that could not be deleted yet still brings the messages of the last member.
        const userId = store.get(LoginUserIDState);
        if (userId === undefined) return;
        followPush(notification.payload ?? {});
        hearOfPost(userId, notification.payload?.communityId);
        // Who hears that the papers are accepted may act on it at once.
        if (notification.payload?.landing === 'user_auth') void loadUser();
        const next = noticeOf(notification, GlobalChatRoom.inFront?.id);
        if (next) showNotification(next);
      }),
      messaging.onOpened((notification) => void followNotice(notification)),
    ];
    // The update screen takes this layer away and brings it back: a push must still count once.
    return () => stops.forEach((stop) => stop());
  }, [showNotification]);

  const context = useMemo(() => ({ showNotification }), [showNotification]);
  return (
    <NotificationContext value={context}>
      {children}
      <NoticeBanner notice={notice} top={top} onDismiss={dismiss} />
    </NotificationContext>
  );
}
