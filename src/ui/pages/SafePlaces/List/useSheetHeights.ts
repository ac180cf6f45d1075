import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A single place shows whole, also on a small phone, and so does the word that there is none. */
const ONE_PLACE = 140;
const NO_PLACE = 184;

/** Where the sheet can rest: at some shares of the page, and just below the bar at its top. */
export function useSheetHeights() {
  const [size, setSize] = useState({ page: 0, bar: 60 });
  const heights = useMemo(() => {
    const { page, bar } = size;
    const one = Math.max(ONE_PLACE, page * 0.2);
    const some = Math.max(NO_PLACE, page * 0.3);
    return [page * 0.1, one, some, page * 0.5, page * 0.8, page - bar];
  }, [size]);
  // A covered page has no size in a browser.
  const measure =
    (name: keyof typeof size) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      layout.height > 0 && setSize((held) => ({ ...held, [name]: layout.height }));
  return { heights, isMeasured: size.page > 0, measure };
}
