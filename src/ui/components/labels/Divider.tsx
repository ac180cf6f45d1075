/*
 * Draws a line as a filled box of 1 by 1 unless told otherwise, so a caller gives the long side:
 * `height={10}` stands upright, `width="100%"` lies flat.
 */
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';

import { Color } from '@/theme';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const Divider = ({ width = 1, height = 1, color = Color.Grayscale_3, style }: Props) => (
  <View style={style}>
    <View style={{ width, height, backgroundColor: color }} />
  </View>
);
