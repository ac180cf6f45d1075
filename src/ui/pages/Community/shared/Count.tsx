import { Color, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

export const countIcons = {
  view: 'eye',
  like: 'heart-outline',
  reply: 'chatbubble',
} satisfies Record<string, GlyphName>;

interface Props {
  of: keyof typeof countIcons;
  children?: number | string;
}

/** How often a post was seen, liked or answered. */
export const Count = ({ of, children }: Props) => (
  <Row style={styles.count}>
    <VectorIcon name={countIcons[of]} size={14} color={Color.Grayscale_4} />
    <Text style={styles.number}>{children}</Text>
  </Row>
);

const styles = {
  count: Style({ g: 3 }),
  number: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
