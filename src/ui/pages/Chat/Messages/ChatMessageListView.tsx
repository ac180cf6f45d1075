import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useMemo, useRef } from 'react';

import type { ChatMember, ChatMessage } from '@/records/chat';
import { Style } from '@/theme';
import { List } from '@/ui/components/layout/List';
import { sameId } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { ChatMessageBubbleView } from './ChatMessageBubbleView';
import { ConversationContext } from './ConversationContext';

interface Props {
  /** Oldest first. */
  messages: readonly ChatMessage[];
  target?: ChatMember;
  showToast: (message: string) => void;
}

const prepared = new WeakMap<ChatMessage, ChatMessage>();

/** Academies send their cards as marks in the text. */
function prepare(message: ChatMessage): ChatMessage {
  const known = prepared.get(message);
  if (known) return known;
  const next = { ...message, ...Parser.convertAcademyChatMessage(message.message ?? '') };
  prepared.set(message, next);
  return next;
}

const FOLLOW = { autoscrollToBottomThreshold: 0.2, animateAutoScrollToBottom: false };

/** A conversation. A short one begins at the top; of a long one the end shows first. */
export function ChatMessageListView({ messages, target, showToast }: Props) {
  const list = useRef<FlashListRef<ChatMessage>>(null);
  const count = messages.length;
  const shown = useRef(count);
  useEffect(() => {
    if (shown.current === count) return;
    shown.current = count;
    list.current?.scrollToEnd({ animated: true });
  }, [count]);

  const renderItem = useCallback(
    ({ item, index }: { item: ChatMessage; index: number }) => (
      <ChatMessageBubbleView
        message={prepare(item)}
        isTurn={index > 0 && !sameId(messages[index - 1]?.userId, item.userId)}
      />
    ),
    [messages],
  );
  const surroundings = useMemo(() => ({ target, showToast }), [target, showToast]);

  return (
    <ConversationContext value={surroundings}>
      <List
        ref={list}
        data={messages as ChatMessage[]}
        renderItem={renderItem}
        keyExtractor={(message, index) => message.key ?? `message-${message.id ?? index}`}
        initialScrollIndex={count > 0 ? count - 1 : undefined}
        maintainVisibleContentPosition={FOLLOW}
        contentContainerStyle={styles.content}
      />
    </ConversationContext>
  );
}

const styles = { content: Style({ p: 16 }) };
