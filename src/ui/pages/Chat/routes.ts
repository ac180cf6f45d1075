import { screen } from '@/platform/navigation';

import type { ChatRoomParams, LastChatRoomParams } from './params';

export const chatRoutes = {
  ChatRoomPage: screen<ChatRoomParams>('standard', () => import('./Room/ChatRoomPage')),
  LastChatRoomModal: screen<LastChatRoomParams>(
    'modal',
    () => import('./History/LastChatRoomModal'),
  ),
};
