/*
 * Handles a member's chat rooms on the chat server: finding them, reading one, leaving one,
 * agreeing to the rules and counting unread messages. The calls spread in from roomSwitches get
 * only a function that turns a type and a query into a POST, so their names and types are settled
 * in that module.
 */
import type { ChatModuleType, ChatRoom, UnreadChatMessages } from '@/records/chat';
import type { UserRole } from '@/records/user';
import type { Id } from '@/utils/ids';

import { path } from './query';
import { type RoomOfUser, roomSwitches } from './roomSwitches';
import { serverApi } from './serverApi';

interface RoomSearch {
  moduleType: ChatModuleType;
  userRole?: UserRole;
  userId: Id;
  requestId?: Id;
  subjectIds?: Id[];
  isBookmark?: boolean;
}

const api = serverApi('ChatServer');

export const ChatApiService = {
  GetList: (
    { moduleType, userRole, userId, requestId, subjectIds, isBookmark }: RoomSearch,
    signal?: AbortSignal,
  ) =>
    api.get<{ rooms: ChatRoom[] }>('/api/chat', {
      query: { moduleType, userRole, userId, requestId, subjectIds, isBookmark },
      needUsingAlertOrSystemMessage: true,
      signal,
    }),

  // Shares its address with GetList: `roomId` in the query sets the two apart, and the reply
  // carries one `room` instead of `rooms`.
  GetDetail: ({ userId, roomId }: RoomOfUser, signal?: AbortSignal) =>
    api.get<{ room: ChatRoom }>('/api/chat', { query: { userId, roomId }, signal }),

  Exit: ({ userId, roomId }: RoomOfUser) =>
    api.delete('/api/chat', { query: { userId, roomId }, needUsingAlertOrSystemMessage: true }),

  ...roomSwitches((type, query) => api.post(path`/api/chat/${type}`, { query })),

  AgreeChatRule: ({ userId, roomId }: RoomOfUser) =>
    api.post('/api/chat/agree', { query: { userId, roomId } }),

  GetUnreadChatMessage: (userId: Id, moduleType?: ChatModuleType, signal?: AbortSignal) =>
    api.get<UnreadChatMessages>('/api/chat/room/messageCount', {
      query: { userId, moduleType },
      signal,
    }),
};
