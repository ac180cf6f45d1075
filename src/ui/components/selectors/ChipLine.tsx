import { createContext, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  ScrollView as NativeScrollView,
  ScrollViewProps,
} from 'react-native';

import { ScrollView } from '../native';

interface Place {
  x: number;
  width: number;
}

/** How much of its neighbours shows beside a chip that was brought into view. */
const PEEK = 24;

const Show = createContext<((chosen: Place) => void) | undefined>(undefined);

/** For a chip in a `ChipLine`: gives what is to be its `onLayout`. */
export function useInView(isChosen: boolean) {
  const show = useContext(Show);
  const place = useRef<Place>(undefined);
  useEffect(() => {
    if (isChosen && place.current) show?.(place.current);
  }, [isChosen, show]);
  return (
    show &&
    (({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      place.current = layout;
      if (isChosen) show(layout);
    })
  );
}

interface Props extends Omit<ScrollViewProps, 'horizontal'> {
  /** Keeps the line at its beginning for the time being. */
  isStill?: boolean;
  /** The person has moved the line. */
  onMove?: () => void;
}

/** Chips side by side. One that is chosen comes into view, of several the first. */
export function ChipLine({ isStill = false, onMove, children, ...props }: Props) {
  const scroll = useRef<React.ComponentRef<typeof NativeScrollView>>(null);
  const [line] = useState(() => {
    const view = { x: 0, width: 0, isStill: false, isOpen: false };
    let first: Place | undefined;
    let frame = 0;
    const bring = () => {
      frame = 0;
      if (!first || view.isStill || !view.width) return;
      const { x, width } = first;
      const isBefore = x < view.x;
      if (!isBefore && x + width <= view.x + view.width) return;
      const next = isBefore ? x - PEEK : x + width + PEEK - view.width;
      scroll.current?.scrollTo({ x: Math.max(0, next), animated: view.isOpen });
      view.isOpen = true;
    };
    const bringSoon = () => {
      frame ||= requestAnimationFrame(bring);
    };
    const show = (chosen: Place) => {
      // Those that report between two frames were chosen together.
      if (!first || !frame || chosen.x < first.x) first = chosen;
      bringSoon();
    };
    return { view, show, bringSoon, stop: () => cancelAnimationFrame(frame) };
  });
  useEffect(() => line.stop, [line]);
  useLayoutEffect(() => {
    line.view.isStill = isStill;
    if (isStill) scroll.current?.scrollTo({ x: 0, animated: false });
    else line.bringSoon();
  }, [line, isStill]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      scrollEventThrottle={16}
      {...props}
      onLayout={({ nativeEvent }) => {
        line.view.width = nativeEvent.layout.width;
        line.bringSoon();
      }}
      onScroll={({ nativeEvent }) => {
        line.view.x = nativeEvent.contentOffset.x;
        if (line.view.x > 0) onMove?.();
      }}
    >
      <Show value={line.show}>{children}</Show>
    </ScrollView>
  );
}
