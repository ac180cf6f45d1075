import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';

/** Until then a finger on the text scrolls the page around it. */
const REST = 800;

/** True within a page that scrolls. */
export const IsInScroll = createContext(false);

/**
 * For a field of several lines: iOS brings it into view, above the keyboard, only if it does not
 * scroll by itself as it gets the focus.
 */
export function useLateScroll({ multiline, scrollEnabled, onFocus, onBlur }: TextInputProps) {
  const isInScroll = useContext(IsInScroll);
  const [isScrolling, setScrolling] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  if (Platform.OS !== 'ios' || !multiline || !isInScroll || scrollEnabled != null) return undefined;
  return {
    scrollEnabled: isScrolling,
    onFocus(event) {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setScrolling(true), REST);
      onFocus?.(event);
    },
    onBlur(event) {
      clearTimeout(timer.current);
      setScrolling(false);
      onBlur?.(event);
    },
  } satisfies TextInputProps;
}
