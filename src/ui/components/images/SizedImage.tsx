import { Image, type ImageProps } from 'expo-image';
import type { DimensionValue } from 'react-native';

export interface SizedImageProps extends Pick<ImageProps, 'style' | 'accessibilityLabel'> {
  source: ImageProps['source'];
  size?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
  tintColor?: string;
}

/** A picture that the app carries. */
export function SizedImage({ size, width, height, style, ...props }: SizedImageProps) {
  return <Image {...props} style={[{ width: width || size, height: height || size }, style]} />;
}
