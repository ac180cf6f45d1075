import { useScreenSize } from '@/platform/screen';
import { Color, Layout, Radius, Style } from '@/theme';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { Tile } from './tiles';

interface Props extends Omit<Tile, 'open'> {
  onPress: () => void;
}

/** So wide a screen has room for the lines as the descriptions break them. */
const ROOM_FOR_LINES = 390;

/** A way to a board, over the whole width. */
export function TileButton({ icon, bgColor, title, description, onPress }: Props) {
  const hasRoom = useScreenSize().width >= ROOM_FOR_LINES;
  return (
    <Row style={[styles.tile, { backgroundColor: bgColor }]} onPress={onPress}>
      <Column style={Layout.fit}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{hasRoom ? description : description.replace('\n', ' ')}</Text>
      </Column>
      <SizedImage source={icon()} size={56} />
    </Row>
  );
}

const styles = {
  tile: Style({ p: 20, g: 12, r: Radius.lg }),
  title: Style({ t: 'h2-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', mt: 4, tColor: Color.Grayscale_7 }),
};
