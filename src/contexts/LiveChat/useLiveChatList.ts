import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useMemo, useRef } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatListEntry, ChatMessage, ChatModuleType, ChatRoom } from '@/records/chat';
import { ChatRoomListState, UnreadChatMessageState } from '@/state/atoms';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

import { GlobalRoomList } from './globals';
import {
  isOfModule,
  roomIdOf,
  sortedRooms,
  unreadAfterLoad,
  withMessages,
  withoutRoom,
  withRoomFirst,
} from './roomList';
import { ChatRoomFilterState, FilteredChatRoomListSelector } from './selectors';
import { tellHub, useCatchUp, useHubEvent, useLiveChat } from './useLiveChat';

/** Messages that come in a hurry change the list together. */
const BATCH = 1000;

function useMessageBatches(take: (messages: ChatMessage[]) => void) {
  const waiting = useRef<ChatMessage[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (message: ChatMessage) => {
    if (timer.current !== undefined) return void waiting.current.push(message);
    take([message]);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      const messages = waiting.current.splice(0);
      if (messages.length) take(messages);
    }, BATCH);
  };
}

/** A chat list that follows what happens: `load` gives its rooms, or nothing after a failure. */
export function useLiveChatList(
  moduleType: ChatModuleType,
  queryKey: QueryKey | string,
  load: (signal: AbortSignal) => Promise<ChatListEntry[] | undefined>,
) {
  const { user, isTutor } = useLoginUser({ required: false });
  const isFocused = useIsFocused();
  const { connection, connectionId, isConnected } = useLiveChat(moduleType, isFocused);
  const setRooms = useSetAtom(ChatRoomListState);
  const isOwn = useMemo(() => isOfModule(moduleType), [moduleType]);
  const userId = user?.id;
  /** The last answer may have left before these messages came. */
  const heardSince = useRef<ChatMessage[]>([]);

  const { missing, isFetching, refetch } = useSyncQuery<ChatListEntry[]>(
    queryKey,
    async ({ signal }) => {
      const askedAt = performance.now();
      heardSince.current = [];
      const loaded = await load(signal);
      if (!loaded || signal.aborted || userId === undefined) return;
      const rooms = withMessages(sortedRooms(loaded), heardSince.current, userId);
      setRooms((held) => [...rooms, ...held.filter((entry) => !isOwn(entry))], askedAt);
      store.set(UnreadChatMessageState, (held) =>
        unreadAfterLoad(held, rooms, { userId, module: moduleType, isTutor }),
      );
      return rooms;
    },
    // The list itself lives in the shared atom; the answer only tells that it was loaded.
    { enabled: false, structuralSharing: false },
  );
  const isInFront = useAppState() === 'active' && isFocused && userId !== undefined;
  useCatchUp(isFocused ? connectionId : undefined, isFetching, refetch, isInFront);

  const all = useAtomValue(ChatRoomListState);
  useEffect(() => {
    GlobalRoomList.value = all;
    GlobalRoomList.set = setRooms;
  }, [all, setRooms]);

  const ids = all.filter(isOwn).map(roomIdOf).sort().join(' ');
  useEffect(() => {
    if (ids) return connection.hear(moduleType, ids.split(' '));
  }, [connection, moduleType, ids]);

  useHubEvent('onRoomAdded', (room: ChatRoom) => {
    if (moduleType === 'academy') void refetch();
    else if (room?.id) setRooms((held) => withRoomFirst(held, room));
  });
  useHubEvent('onRoomRemoved', (roomId: Id) => {
    tellHub(connection, 'DisconnectRoom', String(roomId));
    setRooms((held) => withoutRoom(held, roomId, moduleType));
  });
  const takeMessage = useMessageBatches((messages) => {
    heardSince.current.push(...messages);
    setRooms((held) => withMessages(held, messages, userId));
  });
  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (message?.roomId && message.userId) takeMessage(message);
  });

  const filter = useSetAtom(ChatRoomFilterState);
  const filtered = useAtomValue(FilteredChatRoomListSelector);
  const rooms = useMemo(() => filtered.filter(isOwn), [filtered, isOwn]);
  return { rooms, setRooms, missing, isConnected, refetch, filter };
}
