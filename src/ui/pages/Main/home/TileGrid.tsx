import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { Destinations } from '@/ui/hooks/useDestinations';

import type { HomeLayout, Tile } from './layout';
import { TileButton } from './TileButton';

interface Props {
  layout: HomeLayout;
  actions: Destinations;
}

const TileRow = ({ columns, actions }: { columns: Tile[][]; actions: Destinations }) => (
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
  const [[left, right]] = layout.pairs;
  return (
    <View style={styles.grid}>
      <TileRow columns={layout.columns} actions={actions} />
      <TileRow columns={[[left], [right]]} actions={actions} />
    </View>
  );
});

export const OtherTiles = memo(function OtherTiles({ layout, actions }: Props) {
  return (
    <View style={[styles.grid, styles.below]}>
      {layout.pairs.slice(1).map(([left, right]) => (
        <TileRow key={left.title} columns={[[left], [right]]} actions={actions} />
      ))}
      {layout.rows.map(({ text, icon, action }) => (
        <Row key={text} style={styles.wide} onPress={actions[action]}>
          <Text style={styles.text}>{text}</Text>
          <SizedImage source={icon()} size={30} />
        </Row>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: Style({ px: 16, g: 10 }),
  below: { marginTop: 10 },
  row: { flexDirection: 'row', gap: 10 },
  column: Style({ layout: ['fit'], g: 10 }),
  wide: Style({ flex: 'between', bgColor: Color.Grayscale_1, r: 12, px: 16, py: 14, g: 12 }),
  text: Style({ t: 'b1-m', shrink: 1 }),
});
