import { memo, type ReactNode } from 'react';

import { Layout } from '@/theme';

import { ThrottledPressable } from '../buttons/ThrottledPressable';

interface Props<Row> {
  row: Row;
  renderRow: (row: Row) => ReactNode;
  onPress?: (row: Row) => void;
}

/** Drawn again only for another row. */
export const ListCell = memo(function ListCell<Row>({ row, renderRow, onPress }: Props<Row>) {
  return (
    <ThrottledPressable style={cell} onPress={onPress && (() => onPress(row))}>
      {renderRow(row)}
    </ThrottledPressable>
  );
}) as <Row>(props: Props<Row>) => ReactNode;

const cell = [Layout.fit, Layout.bgWhite];
