import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useMemo, useReducer } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatMessage, ChatModuleType, ChatRoom } from '@/records/chat';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { type Id, sameId } from '@/utils/ids';

import { unsureKeys, withLoaded, withReceived } from './conversation';
import { changeConversation, getConversation } from './conversations';
import { clearUnread, leaveRoom, markRead, openRoom, roomName, takeRoom } from './openRoom';
import { ChatRoomSelector } from './selectors';
import { tellHub, useCatchUp, useHeardRoom, useHubEvent, useLiveChat } from './useLiveChat';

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
  const { user, isTutor } = useLoginUser({ required: false });
  const userId = user?.id;
  const { connection, connectionId, isConnected } = useLiveChat(module);
  const heardOn = useHeardRoom(module, roomId);
  const isFocused = useIsFocused();
  const [news, addNews] = useReducer((count: number) => count + 1, 0);
  const name = useMemo(() => roomName(module, roomId), [module, roomId]);

  const { data, missing, isLoading, isFetching, refetch } = useSyncQuery<Id>(
    queryKey,
    async ({ signal }) => {
      const doubtful = unsureKeys(getConversation(name));
      const askedAt = performance.now();
      const room = userId === undefined ? undefined : await load(signal);
      if (!room || signal.aborted) return;
      const { messages } = room;
      changeConversation(name, (held) =>
        messages || !held.isLoaded ? withLoaded(held, messages ?? [], doubtful) : held,
      );
      takeRoom(name, room, askedAt);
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

  // A page above may have opened another room meanwhile.
  useEffect(() => {
    if (isFocused) openRoom(name, initRoom, addNews);
    // What the list knew of the room counts only until it is loaded.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isFocused, name]);
  useEffect(() => {
    if (userId !== undefined) return () => leaveRoom(name, userId, isTutor);
  }, [name, userId, isTutor]);

  const { room, me, target } = useAtomValue(ChatRoomSelector);
  const isOpen = sameId(room?.id, roomId);
  useEffect(() => {
    if (!isOpen || connectionId === undefined) return;
    tellHub(connection, 'JoinRoom', String(roomId));
    return () => tellHub(connection, 'LeaveRoom', String(roomId));
  }, [connection, connectionId, isOpen, roomId]);

  useHubEvent('onRoomJoined', () => {
    if (isOpen) tellHub(connection, 'ReadMessages', String(roomId), String(userId));
  });
  // Also while the room is being loaded: the answer may have left before the message came.
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (!sameId(message.roomId, roomId)) return;
    changeConversation(name, (held) => withReceived(held, message));
    // The servers write a card when the deal has gone on: the room's bars must tell of it.
    if (message.data?.body.type) addNews();
  });
  useHubEvent('onMessageRead', (readerId?: Id) => {
    if (!isOpen || readerId === undefined) return;
    markRead(name, readerId);
    if (sameId(readerId, userId)) clearUnread(name);
  });

  const isUnheard = !getConversation(name).isLoaded;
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
