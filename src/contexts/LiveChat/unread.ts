import { replaceEqualDeep } from '@tanstack/react-query';
import { atom } from 'jotai';

import type { ChatRoom, UnreadChatMessages, UnreadChatRoomEntry } from '@/records/chat';
import type { LessonOffer } from '@/records/offer';
import type { LessonPaymentMethod } from '@/records/request';
import type { LoginUser } from '@/records/user';
import { ChatRoomListState } from '@/state/atoms/chat';
import { LoginUserIDState, LoginUserState } from '@/state/atoms/session';
import { rooms } from '@/state/records';
import { sharedAtom } from '@/state/sharedAtom';
import type { Id } from '@/utils/ids';

import { type Conversation, silence } from './conversation';
import { ConversationsState } from './conversations';
import { unreadIn } from './reading';
import { isOfModule, keyOf, type RoomName } from './roomName';
import { isWithoutBlocked } from './selectors';

/** As much of a room as its badges need. */
export interface CountedRoom extends RoomName {
  members?: ChatRoom['members'];
  paymentMethod?: LessonPaymentMethod;
  lessonOffer?: Partial<Pick<LessonOffer, 'paymentMethod' | 'showProgressPopup'>>;
}

/** Rooms with news that no list has brought yet, as a count or a push has told of them. */
export const ToldRoomsState = sharedAtom<CountedRoom[]>('ToldRoomsState', []);

const CountedRoomsSelector = atom((get): CountedRoom[] => {
  const listed = get(ChatRoomListState);
  const keys = new Set(listed.map((room) => String(keyOf(room))));
  const others = get(ToldRoomsState).filter((room) => !keys.has(String(keyOf(room))));
  const known = (room: CountedRoom) => get(rooms.at(keyOf(room)).shown) as ChatRoom | undefined;
  return [...listed, ...others.map((room) => known(room) ?? room)].filter(isWithoutBlocked);
});

const entryOf = (
  { id, paymentMethod, lessonOffer }: CountedRoom,
  held: Conversation,
  userId: Id | undefined,
): UnreadChatRoomEntry => ({
  id,
  messages: unreadIn(held, userId),
  additionalCount: held.announced?.length,
  paymentMethod: lessonOffer?.paymentMethod ?? paymentMethod,
  lessonOffer: { showProgressPopup: lessonOffer?.showProgressPopup },
});

/** What waits in each room. */
export const UnreadChatMessageState = atom((get): UnreadChatMessages => {
  const [all, userId] = [get(ConversationsState), get(LoginUserIDState)];
  const counted = get(CountedRoomsSelector);
  const unreadOf = (module: keyof UnreadChatMessages) =>
    counted
      .filter(isOfModule(module))
      .map((room) => entryOf(room, all[keyOf(room)] ?? silence, userId));
  return { lesson: unreadOf('lesson'), academy: unreadOf('academy') };
});

/** A question that waits for a tutor's answer counts as a message. */
const countIn = (
  { additionalCount = 0, messages = [], lessonOffer }: UnreadChatRoomEntry,
  viewer: Partial<LoginUser> | undefined,
) =>
  additionalCount +
  messages.length +
  (viewer?.userRole === 'tutor' && lessonOffer?.showProgressPopup ? 1 : 0);

/** What waits in one room, as its row tells it. */
export const countUnreadIn = (
  room: CountedRoom,
  held: Conversation,
  viewer: Partial<LoginUser> | undefined,
) => countIn(entryOf(room, held, viewer?.id), viewer);

/** What waits in all rooms, by their kind. */
function countUnread({ lesson, academy }: UnreadChatMessages, viewer?: Partial<LoginUser>) {
  const sum = (entries: UnreadChatRoomEntry[]) =>
    entries.reduce((total, entry) => total + countIn(entry, viewer), 0);
  const escrowCount = sum(lesson.filter(({ paymentMethod }) => paymentMethod === 'escrow'));
  const lessonCount = sum(lesson) - escrowCount;
  const academyCount = sum(academy);
  return {
    lessonCount,
    escrowCount,
    academyCount,
    totalCount: lessonCount + escrowCount + academyCount,
  };
}

let counts = countUnread({ lesson: [], academy: [] });
/** The same numbers are the same object: nobody is drawn again for them. */
export const UnreadCountsSelector = atom((get) => {
  counts = replaceEqualDeep(counts, countUnread(get(UnreadChatMessageState), get(LoginUserState)));
  return counts;
});
