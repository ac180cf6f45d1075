import type { Id } from './id';

/** The fields of a push that the app reads. */
export interface NotificationPayload {
  landing?: string;
  moduleType?: string;
  roomId?: Id;
  messageCount?: Id;
  open?: string;
  jobOfferId?: Id;
  type?: string;
  themeId?: Id;
  themeTitle?: string;
  communityId?: Id;
  requestId?: Id;
  detail?: string;
  title?: string;
  body?: string;
  'gcm.notification.title'?: string;
  'gcm.notification.body'?: string;
}

export interface ReceivedNotification {
  identifier: string;
  payload?: NotificationPayload | null;
  title?: string;
  body?: string;
}

/** An entry of the member's notification list. */
export interface UserNotice {
  title?: string;
  ment?: string;
  createdAt?: string;
  isNew?: boolean;
  landing?: string;
  /** JSON text of a landing with its values. */
  data?: string;
}
