import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useMemo, useReducer, useRef } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatListEntry, ChatMessage, ChatModuleType, ChatRoom } from '@/records/chat';
import { ChatRoomListState, UnreadChatMessageState } from '@/state/atoms';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

import { GlobalChatRoom, GlobalRoomList } from './globals';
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
import { tellHub, useCatchUp, useHubEvent, useLiveChat, useLoadUnheard } from './useLiveChat';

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
  const [news, addNews] = useReducer((count: number) => count + 1, 0);
  useCatchUp(isFocused ? connectionId : undefined, news, isFetching, refetch);
  const isInFront = useAppState() === 'active' && isFocused && userId !== undefined;
  useLoadUnheard(isFocused && isConnected, isInFront, refetch);

  // What was heard while other screens showed counts as after a load.
  const count = useEffectEvent(() => {
    if (!isConnected || userId === undefined) return;
    const rooms = store.get(ChatRoomListState).filter(isOwn);
    store.set(
      UnreadChatMessageState,
      (held) => held && unreadAfterLoad(held, rooms, { userId, module: moduleType, isTutor }),
    );
  });
  useEffect(() => {
    if (isFocused) count();
  }, [isFocused]);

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
    // The open room learns by itself what a card tells of.
    if (message?.data?.body.type && !sameId(message.roomId, GlobalChatRoom.id)) addNews();
  });

  const filter = useSetAtom(ChatRoomFilterState);
  const filtered = useAtomValue(FilteredChatRoomListSelector);
  const rooms = useMemo(() => filtered.filter(isOwn), [filtered, isOwn]);
  return { rooms, setRooms, missing, isConnected, refetch, filter };
}
