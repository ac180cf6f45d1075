import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

/** By then the list has taken up what the press has changed. */
const DELAY = 30;

/**
 * The way to a section far down the page: `scroller` is for the page, `onLayout` for the section.
 */
export function useWayTo() {
  const scroller = useRef<ScrollViewInstance>(null);
  const top = useRef(0);
  return {
    scroller,
    onLayout: useCallback(({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    }, []),
    go: useCallback(() => {
      setTimeout(() => scroller.current?.scrollTo({ y: top.current, animated: true }), DELAY);
    }, []),
  };
}
