import { type ComponentProps, useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { Pressable } from '@/platform/pressable';
import { throttle } from '@/utils/throttle';

export interface ThrottleProps {
  needThrottle?: boolean;
  /** Milliseconds, 1000 when missing. */
  throttleTime?: number;
}

export type ThrottledPressableProps = ComponentProps<typeof Pressable> & ThrottleProps;

/** What every button and tappable row goes through. */
export function ThrottledPressable({
  needThrottle,
  throttleTime = 1000,
  onPress,
  ...props
}: ThrottledPressableProps) {
  const throttled = useMemo(
    () => throttle((event: GestureResponderEvent) => onPress?.(event), throttleTime),
    // Only another handler starts afresh: a form that was corrected may be sent at once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [onPress],
  );
  return (
    <Pressable
      role={onPress || props['aria-disabled'] ? 'button' : undefined}
      {...props}
      onPress={needThrottle === true ? throttled : onPress}
    />
  );
}
