/*
 * Ties the names of the chat screens to their parameter types, their kind and their pages. Each
 * page sits behind a dynamic import inside a function, so reading this table doesn't load it.
 */
import { screen } from '@/platform/navigation';

import type {
  BlockedUserParams,
  ChatRoomParams,
  LastChatRoomParams,
  ManageChatListParams,
} from './params';

export const chatRoutes = {
  ManageChagListPage: screen<ManageChatListParams>(
    'standard',
    () => import('./Manage/ManageChagListPage'),
  ),
  ManageBlockedUserPage: screen<BlockedUserParams | undefined>(
    'standard',
    () => import('./Manage/ManageBlockedUserPage'),
  ),
  ChatRoomPage: screen<ChatRoomParams>('standard', () => import('./Room/ChatRoomPage'), {
    needsOpener: false,
    news: ['open'],
  }),
  LastChatRoomModal: screen<LastChatRoomParams>(
    'modal',
    () => import('./History/LastChatRoomModal'),
    { closedToLinks: true },
  ),
};
