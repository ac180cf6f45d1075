/*
 * Shows the home tiles that `otherTiles` holds for a role: first a pair side by side, then a
 * full-width row for each remaining entry. A tile names its action, and that name picks the press
 * handler out of `actions`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MemberRole } from '@/records/user';
import { Color, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { Destinations } from '@/ui/hooks/useDestinations';

import { otherTiles } from './layoutBelow';
import { TileRow } from './TileGrid';

interface Props {
  role: MemberRole;
  actions: Destinations;
}

export const OtherTiles = memo(function OtherTiles({ role, actions }: Props) {
  // `TileRow` takes columns of tiles, so each tile of the pair becomes a column of its own: [a, b]
  // turns into [[a], [b]].
  const { pair, rows } = otherTiles[role];
  return (
    <View style={styles.grid}>
      <TileRow columns={pair.map((tile) => [tile])} actions={actions} />
      {rows.map(({ text, icon, action }) => (
        <Row key={text} style={styles.wide} onPress={actions[action]}>
          <Text style={styles.text}>{text}</Text>
          <SizedImage source={icon()} size={30} />
        </Row>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: Style({ px: 16, g: 10, mt: 10 }),
  wide: Style({ flex: 'between', bgColor: Color.Grayscale_1, r: 12, px: 16, py: 14, g: 12 }),
  text: Style({ t: 'b1-m', shrink: 1 }),
});
