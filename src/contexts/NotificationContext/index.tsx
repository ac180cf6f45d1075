import { createContext, type PropsWithChildren, useEffect, useMemo } from 'react';

import { FirebaseHelper, messaging } from '@/platform/push';
import { UserService } from '@/storage/UserService';
import { unseen } from '@/ui/components/loaders/onDemand';

import { followNotice } from './followNotice';
import type { Notice } from './notice';
import { useNoticeBanner } from './useNoticeBanner';

const NoticeBanner = unseen(async () => ({
  default: (await import('./NoticeBanner')).NoticeBanner,
}));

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
      messaging.onMessage(async (notification) => {
        const { takePush } = await import('./takePush');
        const next = takePush(notification);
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
      {notice && <NoticeBanner notice={notice} top={top} onDismiss={dismiss} />}
    </NotificationContext>
  );
}
