/*
 * Draws a filled circle; its size and colour come after `style`, which can place it but not resize
 * it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color } from '@/theme';

interface Props {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const Dot = ({ size = 5, color = Color.ZidudiVov, style }: Props) => (
  <View
    style={[style, { width: size, height: size, borderRadius: size, backgroundColor: color }]}
  />
);
