import { createContext, type ReactNode, useState } from 'react';
import { Platform, type ScrollView, StyleSheet, View } from 'react-native';
import { useCurrentTabScrollY, useHeaderMeasurements } from 'react-native-collapsible-tab-view';
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type Scroll = Pick<React.ComponentRef<typeof ScrollView>, 'scrollTo'>;
/** What scrolls in each tab. */
export type Scrolls = Map<number, Scroll | null>;

export const ScrollOfTab = createContext<(view: Scroll | null) => void>(() => {});

interface ScrollingProps {
  index: number;
  scrolls: Scrolls;
  children: ReactNode;
}

/** A tab's body, in which the list tells of itself. */
export function Scrolling({ index, scrolls, children }: ScrollingProps) {
  const [setScroll] = useState(() => (view: Scroll | null) => void scrolls.set(index, view));
  return <ScrollOfTab value={setScroll}>{children}</ScrollOfTab>;
}

const START = 6;
const GLIDE = 0.3;

interface Props {
  scrolls: Scrolls;
  currentIndex: number;
  barHeight: number;
  children: ReactNode;
}

/** The bar lies over the lists, often in the middle of a small screen: strokes on it scroll them, too. */
export function BarStroke({ scrolls, currentIndex, barHeight, children }: Props) {
  const scrolled = useCurrentTabScrollY();
  const { height } = useHeaderMeasurements();
  const from = useSharedValue(0);
  // To an iPhone the room above a list is none of its content.
  const above = Platform.OS === 'ios' ? height + barHeight : 0;
  const scrollTo = (y: number, animated: boolean) =>
    scrolls.get(currentIndex)?.scrollTo({ y: Math.max(0, y) - above, animated });

  const pan = usePanGesture({
    activeOffsetY: [-START, START],
    failOffsetX: [-2 * START, 2 * START],
    onActivate: () => {
      'worklet';
      from.value = scrolled.value;
    },
    onUpdate: ({ translationY }) => {
      'worklet';
      scheduleOnRN(scrollTo, from.value - translationY, false);
    },
    onDeactivate: ({ translationY, velocityY }) => {
      'worklet';
      scheduleOnRN(scrollTo, from.value - translationY - velocityY * GLIDE, true);
    },
  });
  return (
    <GestureHandlerRootView style={styles.bar}>
      <GestureDetector gesture={pan}>
        <View>{children}</View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ bar: { flexGrow: 0 } });
