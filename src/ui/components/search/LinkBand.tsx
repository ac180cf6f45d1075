/*
 * Draws a band with a single row to press: an icon if there is one, a title and a chevron. Where
 * it leads is up to the caller's `onPress`.
 */
import { Color, Layout, Style } from '@/theme';

import { type GlyphName, VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  icon?: GlyphName;
  title: string;
  onPress: () => void;
}

/** Above a list, a way to what belongs with it. */
export const LinkBand = ({ icon, title, onPress }: Props) => (
  <Column style={styles.band}>
    <Row style={styles.row} needThrottle onPress={onPress}>
      {icon && <VectorIcon name={icon} size={20} color={Color.Grayscale_8} />}
      <Text style={styles.text}>{title}</Text>
      <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_6} />
    </Row>
  </Column>
);

/**
 * The band's padding of 12 and the row's 16 put the content 28 from the side of the band.
 */
const styles = {
  band: Style({ p: 12, bgColor: Color.Grayscale_1 }),
  row: Style({ px: 16, py: 13, g: 8, r: 12, bgColor: Color.White }),
  text: [Layout.fit, Style({ t: 'b1-m' })],
};
