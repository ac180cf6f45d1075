import type { PressableProps } from 'react-native';

export const dimmed = { opacity: 0.7 };

type Props = Pick<PressableProps, 'style' | 'onPress' | 'aria-disabled'>;

/** The style of whatever can be pressed: it is dimmed a little under the finger. */
export const showsPress = ({ style, onPress, 'aria-disabled': disabled }: Props) =>
  onPress && !disabled && typeof style !== 'function'
    ? ({ pressed }: { pressed: boolean }) => [style, pressed && dimmed]
    : style;
