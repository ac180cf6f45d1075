import { useAtomValue } from 'jotai';
import { useCallback } from 'react';

import type { ChatMessageBody, ChatModuleType } from '@/records/chat';
import { memberIdOf } from '@/rules/member';
import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { sameId } from '@/utils/ids';
import { NormalToast } from '@/utils/toasts';

import {
  type Conversation,
  withRefused,
  withSent,
  withTaken,
  withUnsure,
  withoutReturned,
} from './conversation';
import { changeConversation, useConversation } from './conversations';
import { GlobalChatRoom } from './globals';
import { ConnectionLost } from './LiveChatConnection';
import { readUpTo } from './reading';
import { ChatRoomSelector } from './selectors';
import { useLiveChat } from './useLiveChat';

let count = 0;

/** Hubs put the kind of a failure before its words, and tell in English what is meant for nobody. */
function reasonOf(error: unknown) {
  const reason = error instanceof Error ? error.message.split('Exception: ').at(-1)! : '';
  return /[가-힣]/.test(reason) ? reason : undefined;
}

/** What is said in the open room, and saying something. */
export function useLiveChatView(module: ChatModuleType) {
  const { connection, isConnected } = useLiveChat(module);
  const { room, me, target } = useAtomValue(ChatRoomSelector);
  const userId = me && memberIdOf(me);
  const held = useConversation(room);
  const isLoaded = held.loadedUpTo !== undefined;

  /** Shows the message at once. False: it cannot be sent now, and nothing was done. */
  const send = useCallback(
    (message: string, data?: ChatMessageBody): boolean => {
      if (!room || userId === undefined || !isLoaded || !connection.isUp(module)) return false;
      const key = `sent ${++count}`;
      const sentAt = new Date().toISOString();
      const sent = { key, roomId: room.id, userId, message, data, sentAt };
      changeConversation(room, (held) => withSent(held, sent));
      connection.invoke('SendMessage', String(room.id), String(userId), { message, data }).then(
        () => changeConversation(room, (held) => withTaken(held, key)),
        (error: unknown) => {
          if (error instanceof ConnectionLost) {
            return changeConversation(room, (held) => withUnsure(held, key));
          }
          changeConversation(room, (held) => withRefused(held, key, reasonOf(error)));
          // The room itself says so where it can be seen.
          if (!sameId(GlobalChatRoom.inFront?.id, room.id)) {
            NormalToast(`${target?.user?.nickname}님에게 메시지를 보내지 못했어요.`);
          }
        },
      );
      return true;
    },
    [connection, module, room, isLoaded, userId, target],
  );

  const { returned, refusal, arrived } = held;
  /** Runs once for what could not be sent, and for what came to the server after all. */
  const takeBack = useCallback(
    (take: (held: Conversation) => void) => {
      if (!room || (returned === undefined && arrived === undefined)) return;
      take({ messages: [], returned, refusal, arrived });
      changeConversation(room, withoutReturned);
    },
    [room, returned, refusal, arrived],
  );

  const keepDraft = (draft: string) => {
    // After a logout nobody else may find it.
    if (!room || !sameId(store.get(LoginUserIDState), userId)) return;
    changeConversation(room, (held) => ({ ...held, draft }));
  };

  return {
    isConnected,
    reconnect: connection.hurry,
    room,
    me,
    target,
    isLoaded,
    loadedUpTo: held.loadedUpTo,
    messages: held.messages,
    /** The last message that the other member has read. */
    readUpTo: readUpTo(held, target && memberIdOf(target)),
    draft: held.draft,
    keepDraft,
    takeBack,
    send,
  };
}
