import { Color, Layout, Radius, Style } from '@/theme';
import { SizedImage, type SizedImageProps } from '@/ui/components/images/SizedImage';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  rows: readonly { picture: SizedImageProps['source']; text: string }[];
}

/** What lessons bring once they have begun. */
export const PromiseRows = ({ rows }: Props) =>
  rows.map(({ picture, text }) => (
    <Row key={text} style={styles.row}>
      <SizedImage source={picture} size={40} />
      <Text style={[styles.text, Layout.fit]}>{text}</Text>
    </Row>
  ));

const styles = {
  row: Style({ g: 12, px: 16, py: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
};
