import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Color, Font, Space, Style } from '@/theme';

import { Text } from '../native';
import { ThrottledPressable } from './ThrottledPressable';

interface Props {
  title: string;
  /** Of the text and its line. */
  color?: string;
  /** Names the button to a screen reader where the title alone says too little. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

/** A button that looks like a link. */
export const UnderlineTextButton = ({
  title,
  color = Color.ZuzodiRizuz_D1,
  label,
  style,
  textStyle,
  onPress,
}: Props) => (
  <ThrottledPressable
    role="button"
    aria-label={label}
    hitSlop={10}
    style={[line, { borderColor: color }, style]}
    onPress={onPress}
  >
    <Text style={[Font.style.Body2_R, textStyle, { color }]}>{title}</Text>
  </ThrottledPressable>
);

const line = Style({ layout: ['center'], bb: 1, pb: Space.xs });
