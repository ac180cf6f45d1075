/*
 * Shows one number beside an icon, and reads both out as a single label, such as "좋아요 3".
 */
import { Color, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

/**
 * The glyph to draw and the word to read out. `satisfies` checks the glyph names and still keeps
 * the three keys, from which `CountKind` is made.
 */
const kinds = {
  view: ['eye', '조회'],
  like: ['heart-outline', '좋아요'],
  reply: ['chatbubble', '댓글'],
} satisfies Record<string, [GlyphName, string]>;

export type CountKind = keyof typeof kinds;

/**
 * A missing number counts as 0.
 */
interface Props {
  of: CountKind;
  children?: number | string;
}

/** How often a post was seen, liked or answered. */
export function Count({ of, children = 0 }: Props) {
  const [icon, name] = kinds[of];
  return (
    <Row role="img" aria-label={`${name} ${children}`} style={styles.count}>
      <VectorIcon name={icon} size={14} color={Color.Grayscale_4} />
      <Text style={styles.number}>{children}</Text>
    </Row>
  );
}

const styles = {
  count: Style({ g: 3 }),
  number: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
