export { takeRows } from './answers';
export { type Conversation, inputAfter } from './conversation';
export { useConversation } from './conversations';
export { dropRoom, exitRoom, saveRoomSwitch } from './roomChanges';
export { isOfModule, type RoomName, roomName } from './roomName';
export {
  ChatRoomFilterState,
  ChatRoomListSelector,
  ChatRoomSelector,
  keepAllRooms,
} from './selectors';
export { countUnreadIn } from './unread';
export { LiveChatContext } from './useLiveChat';
export { useLiveChatList } from './useLiveChatList';
export { useLiveChatRoom } from './useLiveChatRoom';
export { useLiveChatView } from './useLiveChatView';
export { useDealNews, useDepositNews, useRoomNews } from './useRoomNews';
export { useUnreadChatMessage } from './useUnreadChatMessage';
