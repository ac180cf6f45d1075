import { atom } from 'jotai';

import type { ChatRoom } from '@/records/chat';
import { sharedAtom } from '@/state/sharedAtom';
import { store } from '@/state/store';

import { type Conversation, silence } from './conversation';

const ConversationsState = sharedAtom<Record<string, Conversation>>('conversations', {});

type Room = Pick<ChatRoom, 'id' | 'moduleType'>;
const keyOf = ({ id, moduleType }: Room) => `${moduleType ?? 'lesson'} ${id}`;

export const conversationAtom = (room: Room | undefined) =>
  atom((get) => (room && get(ConversationsState)[keyOf(room)]) ?? silence);

export const getConversation = (room: Room) => store.get(conversationAtom(room));

export const changeConversation = (room: Room, change: (held: Conversation) => Conversation) =>
  store.set(ConversationsState, (all) => {
    const held = all[keyOf(room)] ?? silence;
    const next = change(held);
    return next === held ? all : { ...all, [keyOf(room)]: next };
  });

export const forgetConversation = (room: Room) =>
  store.set(ConversationsState, ({ [keyOf(room)]: _, ...others }) => others);
