import { useAtomValue } from 'jotai';
import { useCallback, useMemo } from 'react';

import type { ChatMessage, ChatMessageBody, ChatModuleType } from '@/records/chat';
import { chatRoomCanceledTransactionState, ChatRoomState, LoginUserIDState } from '@/state/atoms';
import { offers } from '@/state/records';
import { store } from '@/state/store';
import { sameId } from '@/utils/ids';
import { NormalToast } from '@/utils/toasts';
import { memberIdOf } from '@/rules/chatRow';

import {
  type Conversation,
  withRefused,
  withSent,
  withTaken,
  withUnsure,
  withoutReturned,
} from './conversation';
import { changeConversation, conversationAtom } from './conversations';
import { GlobalChatRoom } from './globals';
import { ConnectionLost } from './LiveChatConnection';
import { canceledBy, transactionsAfter } from './paymentCards';
import { ChatRoomSelector } from './selectors';
import { tellHub, useHubEvent, useLiveChat } from './useLiveChat';

let count = 0;

/** Cards about payments change the offer of the open room. */
function followPayments(message: ChatMessage, isTutor: boolean) {
  if (!message.data?.body.type) return;
  const offerId = store.get(ChatRoomState)?.lessonOffer?.id;
  offers.change(offerId, ({ transactions }) => {
    const next = transactionsAfter(transactions, message, isTutor);
    return next ? { transactions: next } : {};
  });
  const id = canceledBy(message);
  if (id === undefined) return;
  store.set(chatRoomCanceledTransactionState, (held = []) =>
    held.some((one) => sameId(one.id, id)) ? held : [...held, { id }],
  );
}

/** What is said in the open room, and saying something. */
export function useLiveChatView(module: ChatModuleType) {
  const { connection, isConnected } = useLiveChat(module);
  const { room, me, target } = useAtomValue(ChatRoomSelector);
  const { id: roomId, moduleType } = room ?? {};
  const userId = me && memberIdOf(me);

  const conversation = useMemo(
    () => conversationAtom(roomId === undefined ? undefined : { id: roomId, moduleType }),
    [roomId, moduleType],
  );
  const held = useAtomValue(conversation);
  const isLoaded = !!held.isLoaded;

  useHubEvent('onMessageReceived', (message: ChatMessage) => {
    if (!room || !sameId(message.roomId, roomId)) return;
    tellHub(connection, 'ReadMessages', String(roomId), String(userId));
    followPayments(message, me?.userRole === 'tutor');
  });

  /** Shows the message at once. False: it cannot be sent now, and nothing was done. */
  const send = useCallback(
    (message: string, data?: ChatMessageBody): boolean => {
      if (!room || userId === undefined || !isLoaded || !connection.isUp(module)) return false;
      const key = `sent ${++count}`;
      const lastRead = Math.max(
        ...[me, target].map((one) => one?.lastReadMessageId ?? one?.lastReadMessage?.id ?? 0),
      );
      const sentAt = new Date().toISOString();
      const sent = { key, roomId: room.id, userId, message, data, sentAt };
      changeConversation(room, (held) => withSent(held, sent, lastRead));
      connection.invoke('SendMessage', String(room.id), String(userId), { message, data }).then(
        () => changeConversation(room, (held) => withTaken(held, key)),
        (error: unknown) => {
          if (error instanceof ConnectionLost) {
            return changeConversation(room, (held) => withUnsure(held, key));
          }
          changeConversation(room, (held) => withRefused(held, key));
          // The room itself says so where it is open.
          if (!sameId(GlobalChatRoom.id, room.id)) {
            NormalToast(`${target?.user?.nickname}님에게 메시지를 보내지 못했어요.`);
          }
        },
      );
      return true;
    },
    [connection, module, room, isLoaded, userId, me, target],
  );

  const { returned, arrived } = held;
  /** Runs once for what could not be sent, and for what came to the server after all. */
  const takeBack = useCallback(
    (take: (held: Conversation) => void) => {
      if (!room || (returned === undefined && arrived === undefined)) return;
      take({ messages: [], returned, arrived });
      changeConversation(room, withoutReturned);
    },
    [room, returned, arrived],
  );

  const keepDraft = (draft: string) => {
    // After a logout nobody else may find it.
    if (!room || !sameId(store.get(LoginUserIDState), userId)) return;
    changeConversation(room, (held) => ({ ...held, draft }));
  };

  return {
    isConnected,
    reconnect: connection.wake,
    room,
    me,
    target,
    isLoaded,
    messages: held.messages,
    draft: held.draft,
    keepDraft,
    takeBack,
    send,
  };
}
