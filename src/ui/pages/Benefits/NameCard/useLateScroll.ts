import { useEffect, useRef, useState } from 'react';

/** By then a finger that means to scroll the page has moved. */
const DELAY = 800;

/** For a high field in a page: it scrolls by itself only while one writes in it. */
export function useLateScroll() {
  const [scrollEnabled, setScrollEnabled] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    scrollEnabled,
    onPressIn() {
      timer.current = setTimeout(() => setScrollEnabled(true), DELAY);
    },
    onBlur() {
      clearTimeout(timer.current);
      setScrollEnabled(false);
    },
  };
}
