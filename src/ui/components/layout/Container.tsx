/*
 * Draws a plain view or, once there is a press handler, a throttled pressable in its place. Row
 * and Column both end here, having already put the direction into the style.
 */
import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { ThrottledPressable, type ThrottleProps } from '../buttons/ThrottledPressable';

export interface ContainerProps extends Omit<ViewProps, 'ref'>, ThrottleProps {
  /** Lays the children out in reverse order. */
  reverse?: boolean;
  /** Makes the container pressable. */
  onPress?: ((event: GestureResponderEvent) => void) | null;
}

interface Props extends Omit<ContainerProps, 'style'> {
  ref?: Ref<ViewInstance>;
  /** The whole style list, the direction last. */
  style: StyleProp<ViewStyle>;
}

/**
 * `reverse` is taken out so that it does not reach the view: the style already holds its effect.
 */
export function Container({
  onPress,
  needThrottle,
  throttleTime,
  reverse: _,
  pointerEvents,
  ...view
}: Props) {
  // A null handler counts as none, so a caller can switch pressing off.
  if (!onPress) return <View pointerEvents={pointerEvents} {...view} />;
  return (
    <ThrottledPressable
      onPress={onPress}
      needThrottle={needThrottle}
      throttleTime={throttleTime}
      {...view}
    />
  );
}
