import type { FlashListRef } from '@shopify/flash-list';
import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';

import { pause } from '@/platform/pause';

interface View<Row> {
  /** How many rows stand side by side. */
  columns: number;
  renderRow: (row: Row) => ReactNode;
}

/** What the bar above the rows covers. */
const BAR_HEIGHT = 56;
const TIME_TO_MEASURE = 50;

/** The first line that shows by half or more. */
function topLine<Row>(list: FlashListRef<Row[]>): number {
  const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() + BAR_HEIGHT;
  let index = list.getFirstVisibleIndex();
  for (let line = list.getLayout(index); line && line.y + line.height / 2 < top;) {
    line = list.getLayout(++index);
  }
  return index;
}

/** The lines above get their heights while they pass, which moves the line: it is aimed at anew. */
async function scrollToLine<Row>(list: RefObject<FlashListRef<Row[]> | null>, index: number) {
  let aimedAt: number | undefined;
  for (let left = 5; left > 0; left--) {
    const y = list.current?.getLayout(index)?.y;
    if (y === undefined || y === aimedAt) return;
    aimedAt = y;
    await list.current?.scrollToIndex({ index, viewOffset: -BAR_HEIGHT });
    await pause(TIME_TO_MEASURE);
  }
}

/** How a list shows its rows. Another way of showing begins with the row that stood at the top. */
export function useView<Row>(list: RefObject<FlashListRef<Row[]> | null>, view: View<Row>) {
  const [shown, setShown] = useState(view);
  const isOther = shown.columns !== view.columns;
  const topRow = useRef(0);

  useLayoutEffect(() => {
    if (!isOther) return;
    const hasRows = !!list.current?.props.data?.length;
    topRow.current = hasRows ? topLine(list.current!) * shown.columns : 0;
    setShown(view);
  }, [isOther, list, shown, view]);

  const { columns } = shown;
  useLayoutEffect(() => {
    const index = Math.floor(topRow.current / columns);
    topRow.current = 0;
    if (index > 0) void scrollToLine(list, index);
  }, [columns, list]);

  return isOther ? shown : view;
}
