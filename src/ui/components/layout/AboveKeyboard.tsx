import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native';

import { keyboard } from '@/platform/keyboard';

export interface AboveKeyboardProps {
  enabled?: boolean;
  behavior?: 'padding' | 'height' | 'position';
  /** What lies above the view's parent: the header. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
}

/** Keeps its children above the keyboard: on iOS when asked to, on Android always. */
export function AboveKeyboard({
  enabled = false,
  behavior = 'padding',
  offset = 0,
  ...view
}: AboveKeyboardProps) {
  return (
    <KeyboardAvoidingView
      enabled={keyboard.coversPage || (enabled && Platform.OS === 'ios')}
      behavior={keyboard.coversPage ? 'padding' : behavior}
      keyboardVerticalOffset={offset}
      {...view}
    />
  );
}
