import type { FunctionComponent } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** A picture that the app carries, or an address. */
export type PictureSource = ImageSourcePropType | string;

export interface PictureProps {
  source?: PictureSource | null;
  /** Shown until the source has loaded, and where it can't. */
  placeholder?: PictureSource | null;
  fit?: 'cover' | 'contain' | 'fill' | 'scale-down';
  tintColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** Told how large the picture itself is. */
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
}

export type PictureView = FunctionComponent<PictureProps>;
