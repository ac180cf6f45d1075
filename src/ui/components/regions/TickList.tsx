import { type ComponentType, createContext, useContext, useMemo } from 'react';

import { rowsAtOnce } from '../lists/rowsAtOnce';
import { TopList } from '../lists/TopList';

const Ticked = createContext<ReadonlySet<unknown>>(new Set());

interface ItemProps {
  name: string;
  selected: boolean;
  onPress: () => void;
}

interface RowProps<Row> {
  row: Row;
  item: ComponentType<ItemProps>;
  onPress: (row: Row) => void;
}

function TickRow<Row extends { name: string }>({ row, item: Item, onPress }: RowProps<Row>) {
  const selected = useContext(Ticked).has(row);
  return useMemo(
    () => <Item name={row.name} selected={selected} onPress={() => onPress(row)} />,
    [Item, row, selected, onPress],
  );
}

interface Props<Row> {
  /** The list returns to its top whenever this changes. */
  topOf: unknown;
  rows: readonly Row[];
  /** The rows that are ticked. Another set draws only those rows anew that it changes. */
  ticked: ReadonlySet<Row>;
  item: ComponentType<ItemProps>;
  /** Must stay the same, as `rows` must: else a tick draws the whole list. */
  onPress: (row: Row) => void;
}

/** Rows to tick, of which there can be thousands. */
export function TickList<Row extends { name: string }>({
  topOf,
  rows,
  ticked,
  item,
  onPress,
}: Props<Row>) {
  const list = useMemo(
    () => (
      <TopList
        topOf={topOf}
        data={rows}
        overrideProps={rowsAtOnce}
        renderItem={({ item: row }) => <TickRow row={row} item={item} onPress={onPress} />}
      />
    ),
    [topOf, rows, item, onPress],
  );
  return <Ticked value={ticked}>{list}</Ticked>;
}
