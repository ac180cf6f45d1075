import { links } from '@/platform/links';
import { navigationRef } from '@/platform/navigation';
import type { ReceivedNotification } from '@/records/notification';
import { FollowedNoticeService } from '@/storage/FollowedNoticeService';
import { getNotificationLinkUrl } from '@/utils/notificationLink';

const whenStackIsReady = () =>
  new Promise<void>((resolve) => {
    if (navigationRef.isReady()) return resolve();
    const stop = navigationRef.addListener('ready', () => {
      stop();
      resolve();
    });
  });

/** Opens once what a tapped notice tells of, as soon as there are pages. */
export async function followNotice(notification: ReceivedNotification) {
  const link = getNotificationLinkUrl(notification);
  if (!link || !(await FollowedNoticeService.take(notification.identifier))) return;
  await whenStackIsReady();
  await links.openUrl(link);
}
