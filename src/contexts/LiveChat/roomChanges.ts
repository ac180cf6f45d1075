import type { ChatListEntry, ChatRoom } from '@/records/chat';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import type { ServiceResult } from '@/services/serverApi';
import { ChatRoomListState } from '@/state/atoms';
import { rooms, saveRecord } from '@/state/records';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';
import { memberIdOf } from '@/rules/chatRow';

import { forgetConversation } from './conversations';
import { moduleOf, recordIdOf, type RoomName } from './openRoom';
import { isAcademyEntry, isOfModule, roomIdOf } from './roomList';

type Switches = Partial<Pick<ChatRoom, 'isBookmarked' | 'isAlarm'>>;

const isEntryOf = (name: RoomName) => {
  const isOfIts = isOfModule(moduleOf(name));
  return (entry: ChatListEntry) => isOfIts(entry) && sameId(roomIdOf(entry), name.id);
};

/** The list holds an academy's room in the academy server's own form. */
const withSwitches = (entry: ChatListEntry, { isBookmarked, isAlarm }: Switches): ChatListEntry =>
  isAcademyEntry(entry) && entry.chat_room
    ? {
        ...entry,
        chat_room: {
          ...entry.chat_room,
          ...(isBookmarked !== undefined && { isBookmarked }),
          ...(isAlarm !== undefined && { isAlarmed: isAlarm }),
        },
      }
    : entry;

/** Pins a room or silences it. It shows at once, and leaves the screen if the server refuses. */
export async function saveRoomSwitch(
  name: RoomName,
  userId: Id,
  switches: Switches,
): Promise<ServiceResult> {
  const service = name.moduleType === 'academy' ? AcademyApiService : ChatApiService;
  const room = { userId, roomId: name.id };
  const { isBookmarked, isAlarm = false } = switches;
  const answer = await saveRecord<ChatRoom, unknown>(rooms, recordIdOf(name), {
    changes: switches,
    send: (): Promise<ServiceResult> =>
      isBookmarked === undefined
        ? service.SaveAlarm({ ...room, isAlarm })
        : service.SaveBookmark({ ...room, isBookmarked }),
  });
  if (answer.isSuccess && name.moduleType === 'academy') {
    const isIt = isEntryOf(name);
    store.set(ChatRoomListState, (entries) =>
      entries.map((entry) => (isIt(entry) ? withSwitches(entry, switches) : entry)),
    );
  }
  return answer;
}

/** Takes a room off the list. */
export function dropRoom(name: RoomName) {
  const isIt = isEntryOf(name);
  store.set(ChatRoomListState, (entries) => entries.filter((entry) => !isIt(entry)));
}

/** Takes every lesson room with that member off the list. */
export const dropRoomsWith = (memberId: Id) =>
  store.set(ChatRoomListState, (entries) =>
    entries.filter(
      (entry) =>
        isAcademyEntry(entry) ||
        !entry.members?.some((member) => sameId(memberIdOf(member), memberId)),
    ),
  );

/** Leaves a room for good; what was said in it is gone for this member. */
export async function exitRoom(name: RoomName, userId: Id): Promise<ServiceResult> {
  const service = name.moduleType === 'academy' ? AcademyApiService : ChatApiService;
  const answer: ServiceResult = await service.Exit({ userId, roomId: name.id });
  if (!answer.isSuccess) return answer;
  dropRoom(name);
  forgetConversation(name);
  return answer;
}
