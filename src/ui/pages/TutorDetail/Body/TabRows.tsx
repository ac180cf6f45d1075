import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import { RowNet } from '@/ui/components/lists/RowNet';
import { TabFlashList, TabScrollView } from '@/ui/layouts/TabView';

import { END_HEIGHT } from './TabBlocks';

interface Props<Row> {
  rows: readonly Row[];
  header: ReactNode;
  /** Instead of rows. */
  empty: ReactNode;
  renderRow: (row: Row) => ReactElement;
}

/** From this many on only those in view are drawn. */
const MANY = 5;

const End = () => <View style={end} />;

/** A tab whose rows may be many. */
export function TabRows<Row>({ rows, header, empty, renderRow }: Props<Row>) {
  if (rows.length >= MANY) {
    return (
      <TabFlashList
        data={rows}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={<>{header}</>}
        ListHeaderComponentStyle={raised}
        ListFooterComponent={End}
      />
    );
  }
  return (
    <TabScrollView>
      <View style={raised}>{header}</View>
      {rows.map((row, index) => (
        <RowNet key={index} row={row}>
          <View>{renderRow(row)}</View>
        </RowNet>
      ))}
      {rows.length > 0 ? <End /> : empty}
    </TabScrollView>
  );
}

// The explanation of a heading hangs over the rows.
const raised = { zIndex: 1 };
const end = Style({ h: END_HEIGHT, bgColor: Color.White });
