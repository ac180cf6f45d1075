/*
 * Lays out the conversation: the messages with what the caller puts around them, an optional panel
 * over them, and the input bar below. The state and the sending come from
 * `useChattingViewController`; this component wires them to the list, the panel and the bar. Text
 * from the bar goes out through `sendInput`, while the panel sends its own messages through
 * `send`. The views for the kinds of room differ only in the props they pass.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useBackKey } from '@/platform/backKey/useBackKey';
import { keyboard } from '@/platform/keyboard';
import { Pressable } from '@/platform/pressable';
import type { ChatMessageBody, ChatModuleType } from '@/records/chat';
import { Color, Layout } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Parser } from '@/utils/Parser';

import { ChatMessageListView } from '../Messages/ChatMessageListView';
import { ReadUpToContext } from '../Messages/ConversationContext';
import { InputBar } from './InputBar';
import { useChattingViewController } from './useChattingViewController';

export interface ChatPanelProps {
  /** True once the message has gone out. */
  sendMessage: (message: string, data?: ChatMessageBody) => boolean;
  /**
   * Closes the panel; sending does not do so by itself here, so the panel has to call it.
   */
  close: () => void;
}

interface Props {
  moduleType: ChatModuleType;
  style?: StyleProp<ViewStyle>;
  /** Lies behind the messages. */
  chatListBgView?: ReactNode;
  /**
   * Stands above the list, inside the message area.
   */
  header?: ReactNode;
  footer?: ReactNode;
  /** What the "+" button opens; without it there is no such button. */
  modal?: (panel: ChatPanelProps) => ReactNode;
  /** Nothing can be sent. */
  disabled?: boolean;
  /** Takes every press on the input bar, which then takes no text. */
  onFocusTextInput?: () => void;
  /**
   * Removes the bar altogether, whereas `disabled` leaves it in place.
   */
  hideInput?: boolean;
  placeholder?: string;
  /**
   * Gets the trimmed text, and only for messages written in the bar, not for those sent from the
   * panel.
   */
  onSendMessage?: (message: string) => void;
}

/** The messages of the open room, and the bar to write one. */
export function ChattingView({
  moduleType,
  style,
  chatListBgView,
  header,
  footer,
  modal,
  disabled,
  onFocusTextInput,
  hideInput,
  placeholder = '내용을 입력하세요',
  onSendMessage,
}: Props) {
  const { messages, target, showToast, Toast, send, isModalOpen, setModalOpen, ...controller } =
    useChattingViewController({ moduleType });
  const { messageInput, mayWrite, loadedUpTo, readUpTo, sendInput } = controller;
  const closePanel = () => setModalOpen(false);
  // The back key is taken only while a panel is really open; otherwise it keeps its usual effect.
  useBackKey(closePanel, !!modal && isModalOpen);
  const togglePanel = () => {
    // On a low screen there is not room for both.
    if (!isModalOpen) keyboard.makeWay();
    setModalOpen(!isModalOpen);
  };
  // The text is read before sending, so the callback gets what stood in the bar at the press. If
  // `sendInput` returns false, the callback does not run.
  const press = () => {
    const text = Parser.Trim(messageInput.value);
    if (sendInput()) onSendMessage?.(text);
  };
  // The unseen Pressable lies under the panel and closes it on a press beside it. It covers just
  // the message area, so the bar and its "+" button still work. The bar is disabled until
  // `loadedUpTo` is known.
  return (
    <Column style={[Layout.fit, style]}>
      <View style={styles.messages}>
        {chatListBgView}
        {header}
        <ReadUpToContext value={readUpTo}>
          <ChatMessageListView
            messages={messages}
            loadedUpTo={loadedUpTo}
            target={target}
            showToast={showToast}
          />
        </ReadUpToContext>
        {footer}
        <Toast />
        {modal && isModalOpen && (
          <View style={styles.panel}>
            <Pressable
              aria-hidden
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={closePanel}
            />
            {modal({ sendMessage: send, close: closePanel })}
          </View>
        )}
      </View>
      {!hideInput && (
        <InputBar
          input={messageInput}
          placeholder={placeholder}
          mayWrite={mayWrite}
          disabled={disabled || loadedUpTo === undefined}
          isPanelOpen={modal && isModalOpen}
          onTogglePanel={modal && togglePanel}
          onPressInstead={onFocusTextInput}
          onSend={press}
        />
      )}
    </Column>
  );
}

/**
 * The panel fills the message area and pushes its content to the bottom, right above the bar.
 */
const styles = StyleSheet.create({
  messages: { flex: 1, backgroundColor: Color.Grayscale_1 },
  panel: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
});
