/*
 * Draws a card with the picture of a place next to its type and name. It holds no state and loads
 * nothing: the caller hands over a place that has already come. A place without a thumbnail still
 * gets the blank square as its default picture, and a long name is cut after three lines.
 */
import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { GetSafeTutoringPlaceType } from '@/utils/labels';

/** Which place a review is about. */
export const ReviewedPlace = ({ place: { thumbnail, type, name } }: { place: SafePlaceDetail }) => (
  <Row style={styles.card}>
    <UrlImage
      url={thumbnail?.fileUrl}
      defaultSource={AppAssets.images.thumbnail._1_by_1.image_blank_square}
      size={102}
      radius={Radius.md}
    />
    <Column style={styles.texts}>
      <Label title={GetSafeTutoringPlaceType(type)} style={styles.type} />
      <Text numberOfLines={3} style={styles.name}>
        {name}
      </Text>
    </Column>
  </Row>
);

/**
 * `texts` takes the width the picture leaves, while `type` aligns itself to the start so that the
 * label isn't stretched across the column.
 */
const styles = {
  card: Style({ g: 14, px: 16, py: 12, bgColor: Color.White }),
  texts: [Layout.fit, Style({ g: 6 })],
  type: Style({ self: 'start' }),
  name: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
};
