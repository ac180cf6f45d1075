import { followPush } from '@/contexts/LiveChat/followPush';
import { GlobalChatRoom } from '@/contexts/LiveChat/globals';
import type { ReceivedNotification } from '@/records/notification';
import { LoginUserIDState } from '@/state/atoms/session';
import { hearOfPost } from '@/state/changes/posts';
import { loadUser } from '@/state/session/session';
import { store } from '@/state/store';

import { type Notice, noticeOf } from './notice';

/** Writes down what a push tells while the app runs, and gives the notice to show. */
export function takePush(notification: ReceivedNotification): Notice | undefined {
  // A token that could not be deleted yet still brings the messages of the last member.
  const userId = store.get(LoginUserIDState);
  if (userId === undefined) return;
  followPush(notification.payload ?? {});
  hearOfPost(userId, notification.payload?.communityId);
  // Who hears that the papers are accepted may act on it at once.
  if (notification.payload?.landing === 'user_auth') void loadUser();
  return noticeOf(notification, GlobalChatRoom.inFront?.id);
}
