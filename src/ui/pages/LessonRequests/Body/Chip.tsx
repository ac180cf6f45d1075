/*
 * Draws a small rounded label with a glyph, where one `color` paints both the words and the glyph.
 * It aligns itself to the start of its parent, so in a column it stays as wide as its content.
 */
import { Color, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  color: string;
  bgColor?: string;
  /** Before the words; without it an arrow follows them. */
  icon?: GlyphName;
  /**
   * The chip knows no destination itself; its callers navigate here.
   */
  onPress?: () => void;
}

/** A small way to another page. */
export const Chip = ({ title, color, bgColor = Color.White, icon, onPress }: Props) => (
  <Row style={[styles.chip, { backgroundColor: bgColor }]} onPress={onPress}>
    {icon && <VectorIcon name={icon} size={14} color={color} />}
    <Text style={[styles.text, { color }]}>{title}</Text>
    {!icon && <VectorIcon name="chevron-forward" size={12} color={color} />}
  </Row>
);

const styles = {
  chip: Style({ self: 'start', g: 2, px: 8, py: 4, r: 6 }),
  text: Style({ t: 'c2-m' }),
};
