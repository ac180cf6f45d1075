import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { useAppState } from '@/platform/appState';
import type { ChatModuleType, ChatRoom } from '@/records/chat';
import { ChatRoomListState, ChatRoomState, UnreadChatMessageState } from '@/state/atoms';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { rooms } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { store } from '@/state/store';
import { type Id, sameId } from '@/utils/ids';

import { lastMessageId, withLoaded } from './conversation';
import { changeConversation, getConversation } from './conversations';
import { GlobalChatRoom } from './globals';
import { isOfModule, roomIdOf, withRead } from './roomList';
import { ChatRoomSelector, memberIdOf } from './selectors';
import { tellHub, useCatchUp, useHubEvent, useLiveChat } from './useLiveChat';

type Room = Pick<ChatRoom, 'id' | 'moduleType'>;

/** Moves a member's read mark to the last message, in the room and in the list. */
function markRead(room: Room, module: ChatModuleType, readerId: Id) {
  const lastReadMessageId = lastMessageId(getConversation(room));
  rooms.change(rooms.idOf(room as never), ({ members }) => ({
    members: members?.map((member) =>
      sameId(memberIdOf(member), readerId) ? { ...member, lastReadMessageId } : member,
    ),
  }));
  if (module === 'lesson') return;
  store.set(ChatRoomListState, (entries) =>
    entries.map((entry) =>
      isOfModule(module)(entry) && sameId(roomIdOf(entry), room.id)
        ? withRead(entry, readerId)
        : entry,
    ),
  );
}

function changeUnread(room: Room, module: ChatModuleType, facts: object) {
  store.set(UnreadChatMessageState, (held = { lesson: [], academy: [] }) => ({
    ...held,
    [module]: held[module].map((entry) =>
      sameId(entry.id, room.id) ? { ...entry, ...facts } : entry,
    ),
  }));
}

/**
 * The open room. It loads when it opens and once after each time the connection was lost; `initRoom`
 * stands in until then.
 */
export function useLiveChatRoom(
  module: ChatModuleType,
  roomId: Id | undefined,
  queryKey: QueryKey,
  load: (signal: AbortSignal) => Promise<ChatRoom | undefined>,
  initRoom?: ChatRoom,
) {
  const { user, isTutor } = useLoginUser({ required: false });
  const userId = user?.id;
  const { connection, connectionId, isConnected } = useLiveChat(module);
  const isFocused = useIsFocused();

  /** The messages live apart, so that neither redraws the other. */
  const show = ({ messages: _, ...room }: ChatRoom) => store.set(ChatRoomState, room as ChatRoom);

  const { isLoading, isFetching, isFetched, refetch } = useSyncQuery<Id>(
    queryKey,
    async ({ signal }) => {
      const room = userId === undefined ? undefined : await load(signal);
      if (!room || signal.aborted) return;
      changeConversation(room, (held) => withLoaded(held, room.messages ?? []));
      show(room);
      return room.id;
    },
    { enabled: false },
  );
  useEffect(() => {
    if (roomId !== undefined && userId !== undefined) void refetch();
  }, [roomId, userId, refetch]);
  useCatchUp(connectionId, isFetching, refetch);

  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isActive && isFetched && !connection.getStatus().connectionId) void refetch();
    // Only when the app comes to the front.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isActive]);

  // A page above may have opened another room meanwhile.
  useEffect(() => {
    if (!isFocused || roomId === undefined) return;
    const known = rooms.get(module === 'academy' ? `academy ${roomId}` : roomId) ?? initRoom;
    if (known) show(known);
    GlobalChatRoom.id = roomId;
    // What the list knew of the room counts only until it is loaded.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isFocused, roomId, module]);

  useEffect(() => {
    if (roomId === undefined || userId === undefined) return;
    const room: Room = { id: roomId, moduleType: module === 'academy' ? module : undefined };
    return () => {
      const shown = store.get(ChatRoomState);
      if (sameId(shown?.id, roomId)) store.set(ChatRoomState, undefined);
      if (sameId(GlobalChatRoom.id, roomId)) GlobalChatRoom.id = undefined;
      markRead(room, module, userId);
      const showProgressPopup = isTutor && !!shown?.lessonOffer?.showProgressPopup;
      changeUnread(room, module, {
        messages: [],
        additionalCount: 0,
        ...(module === 'lesson' && { lessonOffer: { showProgressPopup } }),
      });
    };
  }, [roomId, userId, module, isTutor]);

  const { room, me, target } = useAtomValue(ChatRoomSelector);
  const isOpen = room !== undefined && sameId(room.id, roomId);
  useEffect(() => {
    if (!isOpen || roomId === undefined || connectionId === undefined) return;
    tellHub(connection, 'JoinRoom', String(roomId));
    return () => tellHub(connection, 'LeaveRoom', String(roomId));
  }, [connection, connectionId, isOpen, roomId]);

  useHubEvent('onRoomJoined', () => {
    if (isOpen) tellHub(connection, 'ReadMessages', String(roomId), String(userId));
  });
  useHubEvent('onMessageRead', (readerId?: Id) => {
    if (!isOpen || !room || readerId === undefined) return;
    markRead(room, module, readerId);
    if (sameId(readerId, userId)) changeUnread(room, module, { messages: [], additionalCount: 0 });
  });

  return {
    isConnected,
    isLoading,
    isFetching,
    isFetched,
    refetch,
    ...(isOpen && { room, me, target }),
  };
}
