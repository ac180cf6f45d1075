/*
 * Lays out the amenities of a place, each as an icon with its name, in rows that wrap.
 */
import { View } from 'react-native';

import { useScreenSize } from '@/platform/screen';
import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Layout, Style } from '@/theme';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  amenities: NonNullable<SafePlaceDetail['amenity']>;
}

/** Three side by side. */
export function AmenityGrid({ amenities }: Props) {
  // Of the 52, 20 are the two gaps of 10 set in `grid`, so a new gap changes this number too. On a
  // screen 360 wide a cell gets about 102.7, and three cells with their gaps fill 328.
  const width = (useScreenSize().width - 52) / 3;
  return (
    <View style={styles.grid}>
      {amenities.map(({ name, icon }, index) => (
        <Row key={index} style={[styles.cell, { width }]}>
          <UrlImage url={icon?.fileUrl} size={36} resizeMode="contain" />
          <Text style={styles.name}>{name}</Text>
        </Row>
      ))}
    </View>
  );
}

const styles = {
  grid: Style({ layout: ['row'], wrap: true, g: 10 }),
  cell: Style({ g: 6 }),
  name: [Layout.fit, Style({ t: 'c1-r', tColor: Color.Grayscale_6 })],
};
