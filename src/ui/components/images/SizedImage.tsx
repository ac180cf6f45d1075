import { Image, type ImageProps } from 'expo-image';
import type { DimensionValue } from 'react-native';

import { type PictureSource, viewSource } from './source';

export interface SizedImageProps extends Pick<
  ImageProps,
  'style' | 'accessibilityLabel' | 'contentFit'
> {
  source: PictureSource;
  size?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
  tintColor?: string;
}

/** A picture that the app carries. */
export function SizedImage({ source, size, width, height, style, ...props }: SizedImageProps) {
  return (
    <Image
      {...props}
      source={viewSource(source)}
      style={[{ width: width || size, height: height || size }, style]}
    />
  );
}
