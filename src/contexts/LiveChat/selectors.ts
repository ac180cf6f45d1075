import { atom } from 'jotai';

import type { ChatListEntry, ChatMember } from '@/records/chat';
import { memberIdOf } from '@/rules/chatRow';
import { ChatRoomListState, ChatRoomState, LoginUserState } from '@/state/atoms';
import { sharedAtom } from '@/state/sharedAtom';
import { sameId } from '@/utils/ids';

import { isAcademyEntry } from './roomList';

type Keeps = (entry: ChatListEntry) => boolean;
export const keepAllRooms: Keeps = () => true;

// A function alone would be taken for one that works the value out.
const held = sharedAtom<{ keeps: Keeps }>('ChatRoomFilterState', { keeps: keepAllRooms });
/** Which rooms the list shows. */
export const ChatRoomFilterState = atom(
  (get) => get(held).keeps,
  (_get, set, keeps: Keeps) => set(held, { keeps }),
);

export const FilteredChatRoomListSelector = atom((get) =>
  get(ChatRoomListState).filter(get(ChatRoomFilterState)),
);

export const isPinned = (entry: ChatListEntry): boolean =>
  !!entry.isBookmarked || (isAcademyEntry(entry) && !!entry.chat_room?.isBookmarked);

export const ChatRoomListSelector = atom((get) => {
  const entries = get(FilteredChatRoomListSelector);
  return {
    chatRooms: entries.filter((entry) => !isPinned(entry)),
    bookmarkChatRooms: entries.filter(isPinned),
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
