import type { ChatModuleType } from '@/records/chat';
import type { NotificationPayload } from '@/records/notification';
import { offers, rooms } from '@/state/records';
import { store } from '@/state/store';
import { sameId } from '@/utils/ids';

import { changeConversation } from './conversations';
import { GlobalChatRoom, GlobalConnection } from './globals';
import { withAnnounced } from './reading';
import { isSameRoom, keyOf, roomName } from './roomName';
import { ToldRoomsState } from './unread';

const isModule = (type: string | undefined): type is ChatModuleType =>
  type === 'lesson' || type === 'academy';

/** To be called with each push that arrives while the app is in front. */
export function followPush({
  landing,
  moduleType,
  roomId,
  messageCount,
  open,
}: NotificationPayload) {
  const isChat = landing === 'chat_room' && isModule(moduleType) && !!roomId;
  const isMessage = isChat && messageCount != null;
  // Of other steps of the two a push may be the only word.
  if (!isMessage && sameId(GlobalChatRoom.id, roomId)) GlobalChatRoom.onNews?.();
  const asksForProgress = moduleType === 'lesson' && open === 'progress';
  if (!isChat || (!isMessage && !asksForProgress)) return;

  const name = roomName(moduleType, roomId);
  const offerId = rooms.get(keyOf(name))?.lessonOffer?.id;
  if (asksForProgress) offers.change(offerId, { showProgressPopup: true });
  // Else the hub brings the message itself.
  if (isMessage && GlobalConnection.heardOn(moduleType, roomId) === undefined) {
    changeConversation(name, (held) => withAnnounced(held, [...(held.announced ?? []), Infinity]));
  }
  // Where no list knows the room, it must be counted all the same.
  store.set(ToldRoomsState, (told) => {
    const known = told.find((room) => isSameRoom(room, name));
    const lessonOffer = asksForProgress ? { showProgressPopup: true } : known?.lessonOffer;
    return [...told.filter((room) => room !== known), { ...known, ...name, lessonOffer }];
  });
}
