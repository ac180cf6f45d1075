import type { ChatRoom } from '@/records/chat';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import type { ServiceResult } from '@/services/serverApi';
import { ChatRoomListState } from '@/state/atoms/chat';
import { jobLeft } from '@/state/changes/jobs';
import { rooms, saveRecord } from '@/state/records';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

import { forgetConversation } from './conversations';
import { isSameRoom, keyOf, moduleOf, type RoomName } from './roomName';
import { ToldRoomsState } from './unread';

const serviceOf = (name: RoomName) =>
  moduleOf(name) === 'academy' ? AcademyApiService : ChatApiService;

/** Pins a room or silences it. It shows at once, and leaves the screen if the server refuses. */
export function saveRoomSwitch(
  name: RoomName,
  userId: Id,
  switches: Partial<Pick<ChatRoom, 'isBookmarked' | 'isAlarm'>>,
): Promise<ServiceResult> {
  const room = { userId, roomId: name.id };
  const { isBookmarked, isAlarm = false } = switches;
  return saveRecord<ChatRoom, unknown>(rooms, keyOf(name), {
    changes: switches,
    send: (): Promise<ServiceResult> =>
      isBookmarked === undefined
        ? serviceOf(name).SaveAlarm({ ...room, isAlarm })
        : serviceOf(name).SaveBookmark({ ...room, isBookmarked }),
  });
}

/** Takes a room off the list. */
export function dropRoom(name: RoomName) {
  const isOther = (room: RoomName) => !isSameRoom(room, name);
  store.set(ChatRoomListState, (list) => list.filter(isOther));
  store.set(ToldRoomsState, (told) => told.filter(isOther));
}

/** Leaves a room for good; what was said in it is gone for this member. */
export async function exitRoom(name: RoomName, userId: Id): Promise<ServiceResult> {
  const answer: ServiceResult = await serviceOf(name).Exit({ userId, roomId: name.id });
  if (!answer.isSuccess) return answer;
  dropRoom(name);
  forgetConversation(name);
  if (moduleOf(name) === 'academy') jobLeft();
  return answer;
}
