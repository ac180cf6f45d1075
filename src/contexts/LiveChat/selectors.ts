import { atom } from 'jotai';

import type { ChatMember, ChatRoom } from '@/records/chat';
import { memberIdOf } from '@/rules/member';
import { ChatRoomListState, ChatRoomState } from '@/state/atoms/chat';
import { LoginUserState } from '@/state/atoms/session';
import { sharedAtom } from '@/state/sharedAtom';
import { sameId } from '@/utils/ids';

type Keeps = (room: ChatRoom) => boolean;
export const keepAllRooms: Keeps = () => true;

// A function alone would be taken for one that works the value out.
const held = sharedAtom<{ keeps: Keeps }>('ChatRoomFilterState', { keeps: keepAllRooms });
/** Which rooms the list shows. */
export const ChatRoomFilterState = atom(
  (get) => get(held).keeps,
  (_get, set, keeps: Keeps) => set(held, { keeps }),
);

/**
 * A room with somebody whom the viewer has blocked is listed and counted nowhere, until unblocked.
 */
export const isWithoutBlocked = ({ members }: { members?: ChatRoom['members'] }) =>
  !members?.some(({ user }) => user?.isBlock);

export const FilteredChatRoomListSelector = atom((get) =>
  get(ChatRoomListState).filter(isWithoutBlocked).filter(get(ChatRoomFilterState)),
);

export const ChatRoomListSelector = atom((get) => {
  const rooms = get(FilteredChatRoomListSelector);
  return {
    chatRooms: rooms.filter(({ isBookmarked }) => !isBookmarked),
    bookmarkChatRooms: rooms.filter(({ isBookmarked }) => isBookmarked),
  };
});

/** The open room and the two who talk in it. */
export const ChatRoomSelector = atom((get) => {
  const [room, user] = [get(ChatRoomState), get(LoginUserState)];
  if (!room || !user) return {};
  const isMe = (member: ChatMember) => sameId(memberIdOf(member), user.id);
  return {
    room,
    me: room.members?.find(isMe),
    target: room.members?.find((member) => !isMe(member)),
  };
});
