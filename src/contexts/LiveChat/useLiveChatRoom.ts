import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useMemo, useReducer } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage, ChatModuleType, ChatRoom } from '@/records/chat';
import { LoginUserState } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { type Id, sameId } from '@/utils/ids';

import { askForRoom } from './answers';
import { getConversation } from './conversations';
import { GlobalChatRoom } from './globals';
import { leaveRoom, openRoom, readRoom } from './openRoom';
import { roomName } from './roomName';
import { ChatRoomSelector } from './selectors';
import { useCatchUp, useHeardRoom, useHubEvent, useLiveChat } from './useLiveChat';

interface Options {
  queryKey: QueryKey;
  load: (signal: AbortSignal) => Promise<ChatRoom | undefined>;
  /** Stands in until the room is loaded. */
  initRoom?: ChatRoom;
}

/** The open room. It loads when it opens and once after each time the connection was lost. */
export function useLiveChatRoom(
  module: ChatModuleType,
  roomId: Id,
  { queryKey, load, initRoom }: Options,
) {
  const userId = useAtomValue(LoginUserState)?.id;
  const { connection, connectionId, isConnected } = useLiveChat(module);
  const heardOn = useHeardRoom(module, roomId);
  const isFocused = useIsFocused();
  const [news, addNews] = useReducer((count: number) => count + 1, 0);
  const name = useMemo(() => roomName(module, roomId), [module, roomId]);

  const { data, missing, isLoading, isFetching, refetch } = useSyncQuery<Id>(
    queryKey,
    async ({ signal }) => {
      const take = askForRoom(name);
      const room = userId === undefined ? undefined : await load(signal);
      if (!room || signal.aborted) return;
      take(room);
      return room.id;
    },
    // Each visit asks anew, and knows whether it has heard.
    { enabled: false, gcTime: 0 },
  );
  useCatchUp(heardOn, news, isFetching, refetch);
  // Not every step of the other side is told here.
  const isInFront = useAppState() === 'active' && isFocused && userId !== undefined;
  useEffect(() => {
    if (isInFront) void refetch();
  }, [isInFront, refetch]);

  // A page above may have opened another room meanwhile, or only cover this one from the beginning.
  useEffect(() => {
    if (isFocused || GlobalChatRoom.id === undefined) openRoom(name, initRoom, addNews);
    // What the list knew of the room counts only until it is loaded.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isFocused, name]);
  useEffect(() => () => leaveRoom(name), [name]);
  useEffect(() => {
    if (isInFront) return readRoom(name, userId);
  }, [isInFront, name, userId]);

  const { room, me, target } = useAtomValue(ChatRoomSelector);
  const isOpen = sameId(room?.id, roomId);
  useEffect(() => {
    if (!isOpen || !isInFront || connectionId === undefined) return;
    connection.tell('JoinRoom', String(roomId));
    return () => connection.tell('LeaveRoom', String(roomId));
  }, [connection, connectionId, isOpen, isInFront, roomId]);

  // The servers write a card when the deal has gone on: the room's bars must tell of it.
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (sameId(message.roomId, roomId) && message.data?.body.type) addNews();
  });

  const isUnheard = getConversation(name).loadedUpTo === undefined;
  return {
    isConnected,
    /** Nothing is known yet of what was said. */
    isLoading: isLoading && isUnheard,
    isFetching,
    isLoaded: data !== undefined,
    missing: isUnheard ? missing : undefined,
    refetch,
    ...(isOpen && { room, me, target }),
  };
}
