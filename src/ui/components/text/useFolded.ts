import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Lets a long text show its first lines alone: `folded` is for the text, `fold` for the
 * `FoldButton` that leads to the rest and back, and missing where the text is short.
 */
export function useFolded(lines: number, lineHeight: number) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  return {
    folded: {
      // By the line that is too much a text is known to be long.
      numberOfLines: isOpen ? undefined : isLong ? lines : lines + 1,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        if (Math.round(nativeEvent.layout.height / lineHeight) > lines) setLong(true);
      },
    },
    fold: isLong ? { isOpen, onPress: () => setOpen(!isOpen) } : undefined,
  };
}
