import { useLayoutEffect, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

/**
 * Of a view that scrolls by pages. When a phone is unfolded its pages grow, but not the way that it
 * has scrolled: the `current` one is brought back.
 */
export function usePager(width: number, current: number) {
  const pager = useRef<ScrollViewInstance>(null);
  const shown = useRef({ width, current });
  useLayoutEffect(() => {
    const page = shown.current.width === width ? current : shown.current.current;
    if (shown.current.width !== width) {
      pager.current?.scrollTo({ x: page * width, animated: false });
    }
    shown.current = { width, current: page };
  }, [width, current]);
  return pager;
}
