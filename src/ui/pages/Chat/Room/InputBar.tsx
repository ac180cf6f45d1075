import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text, TextInput } from '@/ui/components/native';
import type { useInput } from '@/ui/components/forms/useInput';
import { Parser } from '@/utils/Parser';
import { throttle } from '@/utils/throttle';

interface Props {
  input: ReturnType<typeof useInput>;
  placeholder: string;
  /** Without it the keyboard stays down. */
  mayWrite: boolean;
  disabled?: boolean;
  isPanelOpen?: boolean;
  /** Without it there is no "+" button. */
  onTogglePanel?: () => void;
  /** Runs on every press in place of what the bar does otherwise. */
  onPressInstead?: () => void;
  onSend: () => void;
}

/** Two presses in a hurry are one. */
const HURRY = 500;

function useThrottled(run: () => void) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const throttled = useRef<() => void>(undefined);
  return useCallback(() => {
    throttled.current ??= throttle(() => latest.current(), HURRY);
    throttled.current();
  }, []);
}

export function InputBar({
  input,
  placeholder,
  mayWrite,
  disabled,
  isPanelOpen,
  onTogglePanel,
  onPressInstead,
  onSend,
}: Props) {
  const send = useThrottled(onSend);
  return (
    <Row style={styles.bar}>
      {onTogglePanel && (
        <Pressable
          role="button"
          aria-label="추가 메뉴"
          aria-expanded={!!isPanelOpen}
          hitSlop={8}
          style={styles.plus}
          onPress={onPressInstead ?? onTogglePanel}
        >
          <VectorIcon name={isPanelOpen ? 'close' : 'add'} size={18} color={Color.Grayscale_6} />
        </Pressable>
      )}
      <View style={styles.field}>
        {/* The same text beneath gives the field its height. */}
        <Text aria-hidden style={[styles.text, styles.measure]}>
          {`${input.value || placeholder}\u200b`}
        </Text>
        <TextInput
          {...input.props}
          multiline
          aria-label="메시지"
          placeholder={placeholder}
          editable={!onPressInstead}
          showSoftInputOnFocus={mayWrite}
          style={[styles.text, styles.input]}
        />
      </View>
      <TextButton
        title="전송"
        disabled={disabled || !Parser.Trim(input.value)}
        buttonStyle={styles.send}
        textStyle={styles.sendText}
        onPress={send}
      />
      {onPressInstead && (
        <Pressable
          role="button"
          aria-label={placeholder}
          style={StyleSheet.absoluteFill}
          onPress={onPressInstead}
        />
      )}
    </Row>
  );
}

const styles = {
  bar: Style({ item: 'end', g: 8, px: 16, py: 8, bt: 1, bColor: Color.Grayscale_2 }),
  plus: Style({ layout: ['center'], w: 28, h: 28, r: 14, mb: 4, bgColor: Color.Grayscale_2 }),
  field: Style({ layout: ['fit'], maxH: 112 }),
  text: Style({ t: 'b1-r', py: 7 }),
  measure: Style({ opacity: 0 }),
  input: StyleSheet.absoluteFill,
  send: Style({ px: 12, py: 6 }),
  sendText: Style({ t: 'b2-m' }),
};
