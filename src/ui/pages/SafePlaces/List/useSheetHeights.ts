import { useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const SHARES = [0.1, 0.2, 0.3, 0.5, 0.8];

/** Where the sheet can rest: at some shares of the page, and just below the bar at its top. */
export function useSheetHeights() {
  const [size, setSize] = useState({ page: 0, bar: 60 });
  const heights = useMemo(
    () => [...SHARES.map((share) => size.page * share), size.page - size.bar],
    [size],
  );
  // A covered page has no size in a browser.
  const measure =
    (name: keyof typeof size) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      layout.height > 0 && setSize((held) => ({ ...held, [name]: layout.height }));
  return { heights, isMeasured: size.page > 0, measure };
}
