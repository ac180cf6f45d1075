/*
 * Draws a row of pressable tab labels with a line beneath that moves with `position`. The cells
 * report their place on layout, and the line appears once the present tabs are all measured, since
 * it interpolates between those numbers. A press only goes out through `onPress`; the selection
 * comes back as `currentIndex`, which marks the label and, in a scrollable bar, brings its cell to
 * the middle.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView as NativeScrollView, StyleSheet, View } from 'react-native';

import { Color } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { ScrollView } from '@/ui/components/native';

import { TabLabel } from '../TabLabel';
import type { TabItem } from '../types';

interface Props {
  tabItems: TabItem[];
  currentIndex: number;
  /** The shown tab, with decimals while swiping. */
  position: Animated.Value;
  scrollable?: boolean;
  onPress: (index: number) => void;
}

interface Cell {
  x: number;
  width: number;
}

/** A bar whose line follows the swipe. */
export function SwipeBar({ tabItems, currentIndex, position, scrollable, onPress }: Props) {
  const scroll = useRef<React.ComponentRef<typeof NativeScrollView>>(null);
  const [width, setWidth] = useState(0);
  const [cells, setCells] = useState<Record<number, Cell>>({});
  // Read through the present tabs, so that places left in `cells` by a longer list before do not
  // count.
  const known = tabItems.map((_, index) => cells[index]);
  // `every` is true for an empty list, and `Line` could not do without a first cell.
  const isMeasured = known.length > 0 && known.every(Boolean);
  const current = cells[currentIndex];

  useEffect(() => {
    if (scrollable && current) {
      // Puts the middle of the cell in the middle of the bar: a cell at 300, 80 wide, in a bar of
      // 390 gives 300 + 40 - 195 = 145.
      scroll.current?.scrollTo({ x: current.x + current.width / 2 - width / 2, animated: true });
    }
  }, [scrollable, current, width]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      role="tablist"
      style={styles.bar}
      contentContainerStyle={[styles.cells, scrollable && styles.scrollable]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {tabItems.map((item, index) => (
        <ThrottledPressable
          key={`${item.name}-${index}`}
          role="tab"
          aria-selected={index === currentIndex}
          style={[styles.cell, !scrollable && styles.equal]}
          onLayout={({ nativeEvent: { layout } }) =>
            setCells((before) => ({ ...before, [index]: { x: layout.x, width: layout.width } }))
          }
          onPress={() => onPress(index)}
        >
          <View style={styles.label}>
            <TabLabel item={item} isSelected={index === currentIndex} />
          </View>
        </ThrottledPressable>
      ))}
      {isMeasured && <Line cells={known} position={position} />}
    </ScrollView>
  );
}

function Line({ cells, position }: { cells: Cell[]; position: Animated.Value }) {
  // An interpolation needs two points, also over a single tab.
  const points = cells.length > 1 ? cells : [cells[0], cells[0]];
  // Maps tab numbers to measured values: with widths of 60 and 100, position 0.25 gives 70.
  // Clamping holds the line at the first or last tab when a swipe overshoots.
  const between = (values: number[]) =>
    position.interpolate({
      inputRange: values.map((_, index) => index),
      outputRange: values,
      extrapolate: 'clamp',
    });
  const width = between(points.map((cell) => cell.width));
  const translateX = between(points.map((cell) => cell.x));
  return <Animated.View style={[styles.line, { width, transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  bar: { height: 48, flexGrow: 0, backgroundColor: Color.White },
  cells: { flexDirection: 'row', minWidth: '100%' },
  scrollable: { paddingHorizontal: 12 },
  cell: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  equal: { flex: 1 },
  label: { paddingHorizontal: 4 },
  line: { position: 'absolute', left: 0, bottom: 0, height: 2, backgroundColor: Color.Grayscale_8 },
});
