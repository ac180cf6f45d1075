/*
 * Shows short messages through the platform's toast. The plain variant takes its styles and
 * background from the caller, while the other two share one look and fix the background
 * themselves.
 */
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { toast } from '@/platform/toast';
import { Color, Radius, Style } from '@/theme';

/**
 * A function, so the styles are built at each call and not when the module loads.
 */
const notice = () => ({
  style: Style({ w: '90%', r: Radius.md }),
  textStyle: Style({ t: 'c1-r', tColor: Color.White, tlh: 18 }),
});

export const Toast = (
  text: string,
  style?: StyleProp<ViewStyle>,
  textStyle?: StyleProp<TextStyle>,
  backgroundColor: ColorValue = Color.Scrim_70,
): void => void toast.show({ text, style, textStyle, backgroundColor });

export const RedToast = (text: string): void =>
  void toast.show({ text, backgroundColor: Color.ZidudiVov_D4, ...notice() });

/** Position 0 is the middle of the screen. */
export const NormalToast = (text: string, position?: number): void =>
  void toast.show({ text, backgroundColor: Color.Scrim_70, position, ...notice() });
