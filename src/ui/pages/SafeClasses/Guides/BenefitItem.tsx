import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  image: SizedImageProps['source'];
  title: string;
  description: string;
  style?: StyleProp<ViewStyle>;
}

export const BenefitItem = ({ image, title, description, style }: Props) => (
  <Row style={[styles.row, style]}>
    <SizedImage source={image} size={60} />
    <Column style={Layout.fit}>
      <Text style={styles.title}>{Parser.unbroken(title)}</Text>
      <Text style={styles.text}>{Parser.unbroken(description)}</Text>
    </Column>
  </Row>
);

const styles = {
  row: Style({ g: 12, p: 16, b: 1, bColor: Color.Grayscale_2, r: Radius.md }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'c1-r', mt: 4, tColor: Color.Grayscale_6 }),
};
