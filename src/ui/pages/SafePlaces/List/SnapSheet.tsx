import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Color, Layout, Style } from '@/theme';

interface Props {
  /** How much of the sheet shows at each of its rests, from the lowest to the whole. */
  heights: readonly number[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Nothing but the screen itself moves the sheet. */
  isFixed?: boolean;
  /** The content is scrolled: a finger that pulls it down scrolls it back. */
  isScrolled: boolean;
  /** Stands above the content, and moves the sheet wherever that rests. */
  head?: ReactNode;
  children: ReactNode;
}

const GLIDE = 0.12;
/** Sooner than a list begins to scroll. */
const START = 6;
const timing = { duration: 250 };

/**
 * A sheet over a page, which stays where it is let go. Its content scrolls once the sheet is wholly
 * open; below that, and when the content is pulled down at its top, a finger on it moves the sheet.
 */
export function SnapSheet({
  heights,
  index,
  onIndexChange,
  isFixed = false,
  isScrolled,
  head,
  children,
}: Props) {
  const highest = heights.length - 1;
  const [lowest, whole] = [heights[0], heights[highest]];
  const shown = useSharedValue(heights[index]);
  const from = useSharedValue(0);
  const height = heights[index];
  useEffect(() => {
    shown.value = withTiming(height, timing);
  }, [shown, height]);

  const settle = (to: number) => {
    const nearest = heights.reduce(
      (best, one, place) => (Math.abs(one - to) < Math.abs(heights[best] - to) ? place : best),
      0,
    );
    // Also back to where it was.
    shown.value = withTiming(heights[nearest], timing);
    onIndexChange(nearest);
  };
  const usePan = (enabled: boolean, onlyDown = false) =>
    usePanGesture({
      enabled,
      activeOffsetY: onlyDown ? START : [-START, START],
      failOffsetY: onlyDown ? -START : undefined,
      onActivate: () => {
        'worklet';
        from.value = shown.value;
      },
      onUpdate: ({ translationY }) => {
        'worklet';
        shown.value = Math.min(whole, Math.max(lowest, from.value - translationY));
      },
      onDeactivate: ({ velocityY }) => {
        'worklet';
        scheduleOnRN(settle, shown.value - velocityY * GLIDE);
      },
    });
  const headPan = usePan(!isFixed);
  const isOpen = index === highest;
  const contentPan = usePan(!isFixed && !(isOpen && isScrolled), isOpen);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: whole - shown.value }],
  }));

  return (
    <Animated.View style={[styles.sheet, { height: whole }, place]}>
      <GestureDetector gesture={headPan}>
        <View style={styles.head}>
          {!isFixed && <View style={styles.handle} />}
          {head}
        </View>
      </GestureDetector>
      <GestureDetector gesture={contentPan}>
        {/* The keyboard goes through rows that do not show yet; a press leaves the focus alone. */}
        <View style={Layout.fit} onFocus={() => !isFixed && onIndexChange(highest)}>
          {children}
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = {
  sheet: [
    Style({ position: { b: 0, l: 0, r: 0 }, rt: 20, bgColor: Color.White }),
    { boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)' },
  ],
  head: Style({ item: 'stretch', pt: 8 }),
  handle: Style({ self: 'center', w: 40, h: 4, r: 2, mb: 4, bgColor: Color.Grayscale_3 }),
};
