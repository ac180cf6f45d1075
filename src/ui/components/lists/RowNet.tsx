import type { ListRenderItem, ListRenderItemInfo } from '@shopify/flash-list';
import { type PropsWithChildren, useCallback } from 'react';

import { SafetyNet } from '../loaders/SafetyNet';

const Nothing = () => null;

/** Leaves out a row that can't be drawn, and not the whole page. */
export const RowNet = ({ row, children }: PropsWithChildren<{ row: unknown }>) => (
  <SafetyNet shown={row} Failed={Nothing}>
    {children}
  </SafetyNet>
);

interface Props<Item> {
  draw: ListRenderItem<Item> | null | undefined;
  row: ListRenderItemInfo<Item>;
}

const Row = <Item,>({ draw, row }: Props<Item>) => draw?.(row) ?? null;

/** The `renderItem` of a list, with a net under each row. */
export const useRowNets = <Item,>(draw: Props<Item>['draw']) =>
  useCallback(
    (row: ListRenderItemInfo<Item>) => (
      <RowNet row={row.item}>
        <Row draw={draw} row={row} />
      </RowNet>
    ),
    [draw],
  );
