/*
 * Positions the options box of a dropdown from the measured window, trigger and options. The three
 * layouts go through placeBox, which decides between opening under or above the button and how
 * high the box may be.
 */
import type { ReactNode } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ThemeDefaults } from '@/theme';

import { placeBox } from './placeBox';

interface Props {
  style: StyleProp<ViewStyle>;
  layouts: {
    windowLayout: LayoutRectangle;
    triggerLayout: LayoutRectangle;
    optionsLayout: LayoutRectangle;
  };
  children: ReactNode;
}

/** Where the menu library draws the options: at the button, as wide as it unless `style` says. */
export function DropDownBox({ style, layouts, children, ...view }: Props) {
  // The top inset belongs to the header here; placeBox takes the sum off the room above the
  // button, so a list that opens upwards ends below the header.
  const header = useSafeAreaInsets().top + ThemeDefaults.Size.HeaderHeight;
  // Later styles win: `style` may change the width, but not the left, top and maxHeight that
  // placeBox returns.
  return (
    <View
      {...view}
      style={[
        { position: 'absolute', width: layouts.triggerLayout.width },
        style,
        placeBox(layouts.triggerLayout, layouts.optionsLayout, layouts.windowLayout, header),
      ]}
    >
      {children}
    </View>
  );
}
