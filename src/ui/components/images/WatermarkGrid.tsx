/*
 * Lays square watermark tiles over a picture's box. `tileGrid` gives their number and the offset
 * of the first, and the view clips whatever hangs over the edge.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AppAssets } from '@/theme/assets';

import { type Box, tileGrid } from './fit';

const styles = StyleSheet.create({
  box: { position: 'absolute', overflow: 'hidden', pointerEvents: 'none' },
  tile: { position: 'absolute' },
});

export const WatermarkGrid = memo(({ box, tile }: { box: Box; tile: number }) => {
  // Tiles are numbered row by row. With 3 columns, index 7 is column 1 of row 2; at a tile of 72
  // and offsets of -3 and -10 it lies at 69 and 134.
  const { columns, rows, offsetX, offsetY } = tileGrid(box, tile);
  return (
    <View style={[styles.box, { left: box.x, top: box.y, width: box.width, height: box.height }]}>
      {Array.from({ length: columns * rows }, (_, index) => (
        <Image
          key={index}
          source={AppAssets.images.logo.velmostudy.watermark}
          style={[
            styles.tile,
            {
              left: offsetX + (index % columns) * tile,
              top: offsetY + Math.floor(index / columns) * tile,
              width: tile,
              height: tile,
            },
          ]}
        />
      ))}
    </View>
  );
});
WatermarkGrid.displayName = 'WatermarkGrid';
