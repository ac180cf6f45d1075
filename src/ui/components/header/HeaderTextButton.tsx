import { useCallback } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { ThrottledPressable, type ThrottleProps } from '../buttons/ThrottledPressable';
import { Text } from '../native';

interface Props extends ThrottleProps {
  name: string;
  onPress: () => void;
  disabled?: boolean;
  /** Says why the button is off. */
  onDisabledPress?: () => void;
  /** Replaces the style, also the colour that follows `disabled`. */
  textStyle?: StyleProp<TextStyle>;
}

export function HeaderTextButton({
  name,
  onPress,
  disabled,
  onDisabledPress,
  textStyle,
  ...throttle
}: Props) {
  const run = disabled ? onDisabledPress : onPress;
  // The same function as long as the handler is: the throttle belongs to it.
  const press = useCallback(() => run?.(), [run]);
  const tColor = disabled ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz_D1;
  return (
    <ThrottledPressable {...throttle} aria-disabled={disabled} hitSlop={15} onPress={press}>
      <Text style={textStyle ?? Style({ t: 'h3-r', tColor })}>{name}</Text>
    </ThrottledPressable>
  );
}
