import { memo, type ReactNode } from 'react';

import { Layout } from '@/theme';

import { Column } from '../layout/Column';

interface Props<Row> {
  row: Row;
  renderRow: (row: Row) => ReactNode;
  onPress?: (row: Row) => void;
}

/**
 * Drawn again only for another row. One that can't be pressed is no stop on the way to the buttons
 * in it, which a pressable around them would hide from screen readers.
 */
export const ListCell = memo(function ListCell<Row>({ row, renderRow, onPress }: Props<Row>) {
  return (
    <Column style={cell} onPress={onPress && (() => onPress(row))}>
      {renderRow(row)}
    </Column>
  );
}) as <Row>(props: Props<Row>) => ReactNode;

const cell = [Layout.fit, Layout.bgWhite];
