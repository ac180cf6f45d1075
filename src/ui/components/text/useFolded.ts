import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const begin = (text?: string) => ({ text, isLong: false, isOpen: false });

/**
 * Lets a long text show its first lines alone: `folded` is for the text, `fold` for the
 * `FoldButton` that leads to the rest and back, and missing where the text is short. A row of a
 * list, which is used again, tells its text: another one begins folded.
 */
export function useFolded(lines: number, lineHeight: number, text?: string) {
  const [state, setState] = useState(() => begin(text));
  const { isLong, isOpen } = state.text === text ? state : begin();
  const change = (changes: Partial<typeof state>) =>
    setState((held) => ({ ...(held.text === text ? held : begin(text)), ...changes }));
  return {
    folded: {
      // By the line that is too much a text is known to be long.
      numberOfLines: isOpen ? undefined : isLong ? lines : lines + 1,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        if (Math.round(nativeEvent.layout.height / lineHeight) > lines) change({ isLong: true });
      },
    },
    fold: isLong ? { isOpen, onPress: () => change({ isOpen: !isOpen }) } : undefined,
  };
}
