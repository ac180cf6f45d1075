import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { toast, type ToastHandle, type ToastOptions } from '@/platform/toast';
import { Color, Radius, Style } from '@/theme';

/** All three kinds share it, so that at most one of them is on screen. */
let currentToast: ToastHandle | undefined;

function show(options: ToastOptions) {
  if (currentToast !== undefined) toast.hide(currentToast);
  const handle = toast.show({
    ...options,
    onHidden: () => {
      if (currentToast === handle) currentToast = undefined;
    },
  });
  currentToast = handle;
}

const notice = () => ({
  style: Style({ w: '90%', r: Radius.md }),
  textStyle: Style({ t: 'c1-r', tColor: Color.White, tlh: 18 }),
});

export const Toast = (
  text: string,
  style?: StyleProp<ViewStyle>,
  textStyle?: StyleProp<TextStyle>,
  backgroundColor: ColorValue = Color.Scrim_70,
) => show({ text, style, textStyle, backgroundColor });

export const RedToast = (text: string) =>
  show({ text, backgroundColor: Color.ZidudiVov_D4, ...notice() });

/** Position 0 is the middle of the screen. */
export const NormalToast = (text: string, position?: number) =>
  show({ text, backgroundColor: Color.Scrim_70, position, ...notice() });
