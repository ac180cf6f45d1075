import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { pause } from '@/utils/pause';

const TRIES = 10;
const FRAME = 16;

/** Counted from the first row: what stands above has no height either while the page is hidden. */
const placeIn = <Row>(list: FlashListRef<Row>) =>
  list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset();

/**
 * The rows, and what stands above them, get their heights back over a few frames. Ends early once
 * the list is to stand elsewhere.
 */
async function restore<Row>(
  list: RefObject<FlashListRef<Row> | null>,
  place: RefObject<number | undefined>,
) {
  const offset = place.current;
  if (offset === undefined) return;
  for (let left = TRIES; left > 0 && list.current && place.current === offset; left--) {
    if (Math.abs(placeIn(list.current) - offset) > 1) {
      list.current.scrollToOffset({ offset, animated: false, skipFirstItemOffset: false });
    }
    await pause(FRAME);
  }
  if (place.current === offset) place.current = undefined;
}

/**
 * In a browser a page beneath another has no size, and its list forgets where it stood: it gets its
 * place back when the page shows again.
 */
export function useKeptPlace<Row>(list: RefObject<FlashListRef<Row> | null>) {
  const place = useRef<number>(undefined);
  return {
    onLayout: useCallback(
      ({ nativeEvent }: LayoutChangeEvent) => {
        if (nativeEvent.layout.height > 0) void restore(list, place);
        else place.current = list.current ? placeIn(list.current) : undefined;
      },
      [list],
    ),
    goToTop: useCallback(() => {
      place.current = undefined;
      list.current?.scrollToOffset({ offset: 0, animated: false });
    }, [list]),
  };
}
