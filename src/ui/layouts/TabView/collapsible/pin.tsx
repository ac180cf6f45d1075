import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Gives a place of its own to what stays while the rest scrolls. Counted as a scroll view does. */
export const pin = (
  children: ReactNode,
  indices: readonly number[] | undefined,
  style: StyleProp<ViewStyle>,
) =>
  indices
    ? Children.map(Children.toArray(children), (child, index) =>
        indices.includes(index) ? <View style={style}>{child}</View> : child,
      )
    : children;
