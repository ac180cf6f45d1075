/*
 * Reads both room lists from shared state and narrows each to one module. The result keeps its
 * identity until the module or one of the lists changes.
 */
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { ChatRoomListSelector, isOfModule } from '@/contexts/LiveChat';
import type { ChatModuleType } from '@/records/chat';

/** The rooms that the filter keeps, the pinned ones apart. */
export function useShownRooms(module: ChatModuleType) {
  const { chatRooms, bookmarkChatRooms } = useAtomValue(ChatRoomListSelector);
  return useMemo(() => {
    const isOwn = isOfModule(module);
    return { pinned: bookmarkChatRooms.filter(isOwn), others: chatRooms.filter(isOwn) };
  }, [module, chatRooms, bookmarkChatRooms]);
}
