import { createContext, type PropsWithChildren, useEffect, useMemo } from 'react';

import { FirebaseHelper, messaging } from '@/platform/push';
import type { ReceivedNotification } from '@/records/notification';
import { tellPushToken } from '@/state/session/pushToken';
import { unseen } from '@/ui/components/loaders/onDemand';

import type { Notice } from './notice';
import { useNoticeBanner } from './useNoticeBanner';

const NoticeBanner = unseen(async () => ({
  default: (await import('./NoticeBanner')).NoticeBanner,
}));

export type { Notice } from './notice';

/** Opens once what a tapped notice tells of. */
export async function followNotice(notification: ReceivedNotification) {
  await (await import('./followNotice')).followNotice(notification);
}

export const NotificationContext = createContext({ showNotification: (_notice: Notice) => {} });

/** Receives the pushes while the app runs, and shows a notice over the screens for some of them. */
export function NotificationProvider({ children }: PropsWithChildren) {
  const { notice, top, dismiss, showNotification } = useNoticeBanner();

  useEffect(() => {
    FirebaseHelper.startForegroundReceiver();
    messaging.register().catch(() => console.warn('The push service is not available.'));
    const stops = [
      FirebaseHelper.startTokenUpdater(() => void tellPushToken()),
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
