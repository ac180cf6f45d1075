import type { NotificationPayload, ReceivedNotification } from '@/records/notification';

interface RemoteMessage {
  messageId?: string;
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string };
}

let unnamed = 0;

/** What the push service hands over, as the record that the app reads. */
export function toNotification({ messageId, data, notification }: RemoteMessage) {
  const texts: NotificationPayload = {
    ...(notification?.title ? { 'gcm.notification.title': notification.title } : {}),
    ...(notification?.body ? { 'gcm.notification.body': notification.body } : {}),
  };
  return {
    // A tab acts on a new identifier only, so a message without one gets its own.
    identifier: messageId || `${Date.now()}-${(unnamed += 1)}`,
    title: notification?.title,
    body: notification?.body,
    payload: { ...texts, ...data },
  } satisfies ReceivedNotification;
}
