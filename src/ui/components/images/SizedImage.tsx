/*
 * Gives a picture its dimensions: `size` sets both sides, and `width` or `height` replaces it on
 * its own side.
 */
import type { DimensionValue } from 'react-native';

import { Picture, type PictureProps } from '@/platform/picture';

export interface SizedImageProps extends PictureProps {
  size?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
}

/** A picture that the app carries. */
export function SizedImage({ size, width, height, style, ...props }: SizedImageProps) {
  // A 0 falls back to `size`, too. `style` comes last and wins.
  return <Picture {...props} style={[{ width: width || size, height: height || size }, style]} />;
}
