import { atom, useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { sharedAtom } from '@/state/sharedAtom';
import { store } from '@/state/store';
import type { Id } from '@/utils/ids';

import { type Conversation, silence } from './conversation';
import { keyOf, type RoomName } from './roomName';

export type Conversations = Readonly<Record<Id, Conversation>>;

/**
 * What is said in each room, and how far it was read. Each message lives here once: the open talk,
 * the last words in the lists and all badges are worked out from it.
 */
export const ConversationsState = sharedAtom<Conversations>('conversations', {});

export const getConversation = (room: RoomName) =>
  store.get(ConversationsState)[keyOf(room)] ?? silence;

export function useConversation(room: RoomName | undefined): Conversation {
  const key = room && keyOf(room);
  return useAtomValue(
    useMemo(
      () =>
        atom((get) => (key === undefined ? undefined : get(ConversationsState)[key]) ?? silence),
      [key],
    ),
  );
}

type Change = (held: Conversation) => Conversation;
export type ConversationChange = readonly [key: Id, change: Change];

/** Changes many at the cost of one. */
export const changeConversations = atom(
  null,
  (get, set, changes: readonly ConversationChange[]) => {
    const next: Record<Id, Conversation> = { ...get(ConversationsState) };
    let isChanged = false;
    for (const [key, change] of changes) {
      const held = next[key] ?? silence;
      const changed = change(held);
      if (changed === held) continue;
      next[key] = changed;
      isChanged = true;
    }
    if (isChanged) set(ConversationsState, next);
  },
);

export const changeConversation = (room: RoomName, change: Change) =>
  store.set(changeConversations, [[keyOf(room), change]]);

export const forgetConversation = (room: RoomName) =>
  store.set(ConversationsState, ({ [keyOf(room)]: _, ...others }) => others);
