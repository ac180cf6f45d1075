import { type ReactNode, useCallback } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { isPageResting, restWhile } from '@/platform/rest/pages';
import { Color, Radius, Space, Style } from '@/theme';

import { ButtonRow } from '../buttons/ButtonRow';
import { TextButton, type TextButtonProps } from '../buttons/TextButton';
import { AboveKeyboard } from '../layout/AboveKeyboard';
import { useModalCard } from '../layout/useModalCard';

export interface DialogButton extends Omit<TextButtonProps, 'onPress' | 'style'> {
  /**
   * Closes the dialog itself, by calling `close`, if it should close. Until a promise that it
   * returns has ended, nothing else closes the dialog: what runs can't be called off any more.
   */
  onPress?: (close: () => void) => unknown;
  /** The button's share of the row. */
  flex?: number;
}

export interface DialogFrameProps {
  /** One "확인" that closes when missing. */
  buttons?: DialogButton[];
  radiusSize?: number;
  withKeyboard?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const closing: DialogButton[] = [{ title: '확인', onPress: (close) => close() }];

function Button({ flex = 1, onPress, ...button }: DialogButton) {
  const navigation = useAppNavigation();
  const press = useCallback(() => {
    // The press after the one that closed the dialog belongs to nobody.
    const { key = '', isFocused, goBack } = navigation;
    if (!isFocused() || isPageResting(key)) return;
    const answer = onPress?.(goBack);
    if (answer instanceof Promise) void restWhile(key, () => answer);
  }, [navigation, onPress]);
  return <TextButton {...button} onPress={press} style={{ flex }} />;
}

/** The dimmed page, the white card and its row of buttons. */
export function DialogFrame({
  buttons = closing,
  radiusSize = Radius.md,
  withKeyboard = false,
  style,
  children,
}: DialogFrameProps) {
  return (
    <AboveKeyboard enabled={withKeyboard} style={styles.backdrop}>
      <View style={styles.centre}>
        <View {...useModalCard()} style={[styles.card, style, { borderRadius: radiusSize }]}>
          {children}
          <ButtonRow style={styles.buttons}>
            {buttons.map((button, index) => (
              <Button
                key={index}
                {...button}
                buttonStyle={[
                  button.buttonStyle,
                  styles.square,
                  index === 0 && Style({ rbl: radiusSize }),
                  index === buttons.length - 1 && Style({ rbr: radiusSize }),
                ]}
              />
            ))}
          </ButtonRow>
        </View>
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Color.Scrim_50 },
  centre: { flex: 1, justifyContent: 'center' },
  card: {
    flexShrink: 1,
    margin: Space.xl,
    backgroundColor: Color.White,
    alignItems: 'stretch',
    outlineWidth: 0,
  },
  buttons: { gap: 0 },
  square: Style({ r: 0, rt: 0, rb: 0 }),
});
