/*
 * Draws one star glyph as full, half or empty. The fill picks both the icon name and its colour.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Color } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import type { StarFill } from './stars';

export interface StarLook {
  size?: number;
  /** Of lit stars. */
  color?: string;
  /** Draws empty stars as outlines in the lit colour, not in grey. */
  outline?: boolean;
}

interface Props extends StarLook {
  type: StarFill;
  style?: StyleProp<ViewStyle>;
}

export function Star({ type, size = 16, color = Color.ZuzodiRizuz, outline, style }: Props) {
  const isEmpty = type === 'empty';
  // The half glyph comes first, so outline has no say in it. An empty star without outline is the
  // solid glyph in grey.
  const name = type === 'half' ? 'star-half' : isEmpty && outline ? 'star-outline' : 'star';
  return (
    <View style={style}>
      <VectorIcon name={name} size={size} color={isEmpty && !outline ? Color.Grayscale_2 : color} />
    </View>
  );
}
