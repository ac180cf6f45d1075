/*
 * Lays home tiles out in columns and ties each one to the handler that its `action` names. The
 * first tiles are the layout's own columns with its pair below them, both drawn by the same row
 * component.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Style } from '@/theme';
import type { Destinations } from '@/ui/hooks/useDestinations';

import type { HomeLayout, Tile } from './layout';
import { TileButton } from './TileButton';

interface Props {
  layout: HomeLayout;
  actions: Destinations;
}

/**
 * No column may be empty, as its first tile's title is the column's key. Those titles must differ
 * between columns, and all titles within one.
 */
export const TileRow = ({ columns, actions }: { columns: Tile[][]; actions: Destinations }) => (
  <View style={styles.row}>
    {columns.map((tiles) => (
      <View key={tiles[0].title} style={styles.column}>
        {tiles.map((tile) => (
          <TileButton key={tile.title} {...tile} onPress={actions[tile.action]} />
        ))}
      </View>
    ))}
  </View>
);

/** The tiles that a phone shows at once. */
export const FirstTiles = memo(function FirstTiles({ layout, actions }: Props) {
  const [left, right] = layout.pair;
  return (
    <View style={styles.grid}>
      <TileRow columns={layout.columns} actions={actions} />
      <TileRow columns={[[left], [right]]} actions={actions} />
    </View>
  );
});

const styles = StyleSheet.create({
  grid: Style({ px: 16, g: 10 }),
  row: { flexDirection: 'row', gap: 10 },
  column: Style({ layout: ['fit'], g: 10 }),
});
