import type { ChatModuleType } from '@/records/chat';

import { queryClient } from '../queryClient';

/** By what the lists of chats are known in the cache. */
export const chatLists = { lesson: 'lessonTutorChatList', academy: 'academyChatList' } as const;

/**
 * To be called when rooms have come or gone elsewhere: a list that lies beneath has not heard it.
 */
export const reloadChats = (module: ChatModuleType) =>
  void queryClient
    .getQueryCache()
    .find({ queryKey: [chatLists[module]] })
    ?.fetch()
    .catch(() => {});
