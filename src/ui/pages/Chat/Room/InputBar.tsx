/*
 * Wraps the shared message bar for the chat, adding the "+" button and a mode in which each press
 * goes to the caller instead. It holds no state: text, panel and sending all belong to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import type { useInput } from '@/ui/components/forms/useInput';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { MessageBar } from '@/ui/components/writing/MessageBar';

interface Props {
  input: ReturnType<typeof useInput>;
  placeholder: string;
  /** Without it the keyboard stays down. */
  mayWrite: boolean;
  disabled?: boolean;
  /**
   * Turns the "+" into a cross and is told to screen readers as the expanded state.
   */
  isPanelOpen?: boolean;
  /** Without it there is no "+" button. */
  onTogglePanel?: () => void;
  /** Runs on every press in place of what the bar does otherwise. */
  onPressInstead?: () => void;
  onSend: () => void;
}

/**
 * With `onPressInstead` the field is not editable and a clear Pressable is drawn last, over the
 * whole bar, so it catches presses on the field and the send button too. The "+" button calls the
 * same function. `mayWrite` is different: it leaves the field editable and only keeps the soft
 * keyboard from rising.
 */
export const InputBar = ({
  input: { value, props },
  placeholder,
  mayWrite,
  disabled,
  isPanelOpen,
  onTogglePanel,
  onPressInstead,
  onSend,
}: Props) => (
  <View>
    <MessageBar
      input={{
        value,
        props: { ...props, editable: !onPressInstead, showSoftInputOnFocus: mayWrite },
      }}
      label="메시지"
      placeholder={placeholder}
      disabled={disabled}
      onSend={onSend}
    >
      {onTogglePanel && (
        <Pressable
          role="button"
          aria-label="추가 메뉴"
          aria-expanded={!!isPanelOpen}
          hitSlop={8}
          style={plus}
          onPress={onPressInstead ?? onTogglePanel}
        >
          <VectorIcon name={isPanelOpen ? 'close' : 'add'} size={18} color={Color.Grayscale_6} />
        </Pressable>
      )}
    </MessageBar>
    {onPressInstead && (
      <Pressable
        role="button"
        aria-label={placeholder}
        style={StyleSheet.absoluteFill}
        onPress={onPressInstead}
      />
    )}
  </View>
);

const plus = Style({ layout: ['center'], w: 28, h: 28, r: 14, mb: 4, bgColor: Color.Grayscale_2 });
