import { isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import {
  Platform,
  ScrollView as NativeScrollView,
  type ScrollViewProps,
  StyleSheet,
  Text as NativeText,
  TextInput as NativeTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

import { PressableText } from '@/platform/pressable';
import { Color } from '@/theme';

import { LongText, PART } from './text/LongText';
import { IsInScroll, useLateScroll } from './text/useLateScroll';

/**
 * The toolkit's own texts, inputs and scroll views with the app's defaults. Screens take them from
 * here, so that the system's font scale changes no text and scrolling looks alike everywhere.
 */
export function Text(
  props: TextProps & { ref?: React.Ref<React.ComponentRef<typeof NativeText>> },
) {
  const { children, numberOfLines, onPress } = props;
  const Shown = onPress ? PressableText : NativeText;
  return (
    <Shown
      allowFontScaling={false}
      lineBreakStrategyIOS={Platform.OS === 'ios' && fillsLines(children) ? 'none' : 'hangul-word'}
      {...props}
    >
      {typeof children !== 'string' || children.length <= PART ? (
        children
      ) : numberOfLines ? (
        children.slice(0, PART)
      ) : (
        <LongText>{children}</LongText>
      )}
    </Shown>
  );
}

/** Without a space to break at, iPhones that keep words whole would break foreign ones and numbers. */
function fillsLines(text: ReactNode): boolean {
  if (Array.isArray(text)) return text.some(fillsLines);
  if (isValidElement<PropsWithChildren>(text)) return fillsLines(text.props.children);
  return typeof text === 'string' && text.includes('\u00a0') && !text.includes(' ');
}

export function TextInput({
  style,
  ...props
}: TextInputProps & { ref?: React.Ref<React.ComponentRef<typeof NativeTextInput>> }) {
  return (
    <NativeTextInput
      allowFontScaling={false}
      lineBreakStrategyIOS="hangul-word"
      multiline={false}
      placeholderTextColor={Color.Grayscale_4}
      {...props}
      {...useLateScroll(props)}
      style={[styles.input, style]}
    />
  );
}

export function ScrollView(
  props: ScrollViewProps & { ref?: React.Ref<React.ComponentRef<typeof NativeScrollView>> },
) {
  return (
    <IsInScroll value={!props.horizontal}>
      <NativeScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        // Or the first press only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        {...props}
        // A browser also scrolls to show the field that has just got the focus.
        keyboardDismissMode={Platform.OS === 'web' ? 'none' : props.keyboardDismissMode}
      />
    </IsInScroll>
  );
}

const styles = StyleSheet.create({
  // The browser would frame a focused field; the app marks focus itself.
  input: {
    padding: 0,
    margin: 0,
    minWidth: 0,
    textAlignVertical: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
