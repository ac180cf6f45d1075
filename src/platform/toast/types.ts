import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface ToastOptions {
  text: string;
  backgroundColor?: ColorValue;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Below 0: the distance from the bottom edge; above 0: from the top edge; 0: the middle. */
  position?: number;
  /** In milliseconds. */
  duration?: number;
  /** Runs once, however the toast went away. */
  onHidden?: () => void;
}

export type ToastHandle = number;

export interface ShownToast extends Required<Pick<ToastOptions, 'position' | 'duration'>> {
  handle: ToastHandle;
  options: ToastOptions;
}
