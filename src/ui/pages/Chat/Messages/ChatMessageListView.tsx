import type { FlashListRef } from '@shopify/flash-list';
import { memo, useCallback, useMemo, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import type { ChatMessage } from '@/records/chat';
import { Style } from '@/theme';
import { List } from '@/ui/components/lists/List';

import { ChatMessageBubbleView } from './ChatMessageBubbleView';
import { ConversationContext, type Surroundings } from './ConversationContext';
import { isOpening } from './chatMessage';
import { createRows, type Row } from './rows';

interface Props extends Pick<Surroundings, 'target' | 'loadedUpTo'> {
  /** Oldest first. */
  messages: readonly ChatMessage[];
  showToast: (message: string) => void;
}

/** In heights of the list. */
const NEAR = 0.5;
const FOLLOW = { autoscrollToBottomThreshold: NEAR, animateAutoScrollToBottom: false };
const FROM_BOTTOM = { ...FOLLOW, startRenderingFromBottom: true };

/** The library types it as the component, not as what a ref to it holds. */
const scrollViewOf = (list: FlashListRef<Row>) =>
  list.getNativeScrollRef() as unknown as ScrollViewInstance | null;

/** By the height that the list had when its place was chosen: a keyboard takes half of it. */
function isFarFromEnd(list: FlashListRef<Row>, height: number) {
  const below =
    list.getChildContainerDimensions().height - list.getAbsoluteLastScrollOffset() - height;
  return below > height * NEAR;
}

/** Bubbles take a slow phone longer than a flick takes past them. */
const AHEAD = 2000;

const renderItem = ({ item }: { item: Row }) => <ChatMessageBubbleView {...item} />;
const keyOf = ({ message: { key, id } }: Row, index: number) => key ?? `message-${id ?? index}`;

/** A row that leaves the screen is used again for one that looks alike. */
const typeOf = ({ message: { userId, data } }: Row) => `${userId} ${data ? 'card' : 'text'}`;

/** A conversation. A short one begins at the top; of a long one the end shows first. */
export const ChatMessageListView = memo(function ChatMessageListView({
  messages,
  target,
  loadedUpTo,
  showToast,
}: Props) {
  const [rowsOf] = useState(createRows);
  const rows = rowsOf(messages);

  const list = useRef<FlashListRef<Row>>(null);
  const count = rows.length;
  const shown = useRef({ count: 0, height: 0 });
  /** Runs once the rows have their places and before they are painted. */
  const follow = useCallback(() => {
    if (!list.current) return;
    const { height } = list.current.getWindowSize();
    const before = shown.current;
    shown.current = { count, height };
    if (before.count === 0 || (before.count === count && before.height === height)) return;
    if (!isFarFromEnd(list.current, before.height))
      scrollViewOf(list.current)?.scrollToEnd({ animated: false });
    else if (before.count !== count) void list.current.scrollToEnd({ animated: true });
  }, [count]);

  const isWhole = loadedUpTo !== undefined || (count > 0 && isOpening(messages[0]));

  const surroundings = useMemo(
    () => ({ target, loadedUpTo, showToast }),
    [target, loadedUpTo, showToast],
  );
  return (
    <ConversationContext value={surroundings}>
      <List
        ref={list}
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={typeOf}
        drawDistance={AHEAD}
        initialScrollIndex={count > 0 ? count - 1 : undefined}
        onCommitLayoutEffect={follow}
        maintainVisibleContentPosition={isWhole ? FOLLOW : FROM_BOTTOM}
        contentContainerStyle={styles.content}
      />
    </ConversationContext>
  );
});

const styles = { content: Style({ p: 16 }) };
