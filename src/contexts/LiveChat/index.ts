export { GlobalChatRoom, GlobalConnection, GlobalRoomList, GlobalUnreadMessages } from './globals';
export { inputAfter } from './conversation';
export { type RoomName, roomName } from './openRoom';
export { dropRoom, dropRoomsWith, exitRoom, saveRoomSwitch } from './roomChanges';
export { isAcademyEntry, isLessonRoom, roomIdOf, withoutRoom } from './roomList';
export {
  ChatRoomFilterState,
  ChatRoomListSelector,
  ChatRoomSelector,
  FilteredChatRoomListSelector,
  isPinned,
  keepAllRooms,
} from './selectors';
export { LiveChatContext } from './useLiveChat';
export { useLiveChatList } from './useLiveChatList';
export { useLiveChatRoom } from './useLiveChatRoom';
export { useLiveChatView } from './useLiveChatView';
export { useRoomNews } from './useRoomNews';
export { useUnreadChatMessage } from './useUnreadChatMessage';
export { LiveChatProvider } from './LiveChatProvider';
