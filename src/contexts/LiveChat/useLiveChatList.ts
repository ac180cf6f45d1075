import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useReducer } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage, ChatModuleType, ChatRoom } from '@/records/chat';
import { ChatRoomListState } from '@/state/atoms/chat';
import { LoginUserState } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { sameId } from '@/utils/ids';

import { takeList, takeNewRoom } from './answers';
import { GlobalChatRoom } from './globals';
import { isOfModule } from './roomName';
import { useCatchUp, useHubEvent, useLiveChat, useLoadUnheard } from './useLiveChat';

/** Keeps a chat list loaded and heard: `load` gives its rooms, or nothing after a failure. */
export function useLiveChatList(
  module: ChatModuleType,
  queryKey: QueryKey | string,
  load: (signal: AbortSignal) => Promise<ChatRoom[] | undefined>,
) {
  const userId = useAtomValue(LoginUserState)?.id;
  const isFocused = useIsFocused();
  const { connection, connectionId, isConnected } = useLiveChat(module, isFocused);

  const { missing, isFetching, refetch } = useSyncQuery(
    queryKey,
    async ({ signal }) => {
      const askedAt = performance.now();
      const rooms = await load(signal);
      if (!rooms || signal.aborted || userId === undefined) return;
      takeList(module, rooms, askedAt);
      return true;
    },
    { enabled: false },
  );
  const [news, addNews] = useReducer((count: number) => count + 1, 0);
  useCatchUp(isFocused ? connectionId : undefined, news, isFetching, refetch);
  const isInFront = useAppState() === 'active' && isFocused && userId !== undefined;
  useLoadUnheard(isFocused && isConnected, isInFront, refetch);

  const ids = useAtomValue(ChatRoomListState)
    .filter(isOfModule(module))
    .map(({ id }) => id)
    .sort()
    .join(' ');
  useEffect(() => {
    if (ids) return connection.hear(module, ids.split(' '));
  }, [connection, module, ids]);

  useHubEvent('onRoomAdded', (room: ChatRoom) => {
    // Of an academy's the hub does not tell the job, and a load that runs may know none of it.
    if (module === 'academy' || missing || isFetching) addNews();
    else if (room?.id) takeNewRoom(room);
  });
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    // The open room learns by itself what a card tells of.
    if (message?.data?.body.type && !sameId(message.roomId, GlobalChatRoom.id)) addNews();
  });

  return { missing, isConnected, refetch };
}
