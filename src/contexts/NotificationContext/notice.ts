import type { ReceivedNotification } from '@/records/notification';
import { type Id, sameId } from '@/utils/ids';
import { getNotificationLinkUrl } from '@/utils/notificationLink';

export interface Notice {
  title: string;
  description: string;
  /** Where a tap leads. */
  link?: string;
}

/** The notice for a message that arrives while the app is in front; none for the open room's. */
export function noticeOf(
  notification: ReceivedNotification,
  openRoomId: Id | undefined,
): Notice | undefined {
  const payload = notification.payload ?? {};
  const title = payload.title || payload['gcm.notification.title'];
  const description = payload.body || payload['gcm.notification.body'];
  if (!payload.roomId || sameId(payload.roomId, openRoomId) || !title || !description)
    return undefined;
  return { title, description, link: getNotificationLinkUrl(notification) ?? undefined };
}

const REACH = 5;

/** What a finger that went down at `start` means at `now`, both heights on the screen. */
export const isSwipeUp = (start: number, now: number) => now < start - REACH;
export const isTap = (start: number, now: number) => now >= start - REACH && now < start + REACH;
