import { Color, Layout, Radius, Style } from '@/theme';

import { SizedImage, type SizedImageProps } from '../images/SizedImage';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  picture: SizedImageProps['source'];
  title: string;
  text: string;
  /** What a press does. */
  label: string;
  onPress: () => void;
}

/** Invites to a first step, where there is nothing else to show. */
export const GuideCard = ({ picture, title, text, label, onPress }: Props) => (
  <Row style={styles.card} onPress={onPress}>
    <SizedImage source={picture} size={60} />
    <Column style={[Layout.fit, styles.texts]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      <Text style={styles.label}>{label}</Text>
    </Column>
  </Row>
);

const styles = {
  card: Style({ item: 'start', p: 16, g: 16, r: Radius.lg, bgColor: Color.White }),
  texts: Style({ g: 4 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  label: Style({
    t: 'c1-r',
    self: 'start',
    mt: 8,
    px: 8,
    py: 3,
    b: 1,
    r: Radius.sm,
    tColor: Color.Grayscale_7,
  }),
};
