import { Color, Style, type StyleShorthand } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  number: number;
  isLarge?: boolean;
}

/** The number of a line in an explanation, beside its first row of text. */
export const NumberBadge = ({ number, isLarge }: Props) => (
  <Row style={isLarge ? styles.large : styles.badge}>
    <Text style={isLarge ? styles.largeText : styles.text}>{number}</Text>
  </Row>
);

/** The number of a step or a chapter, in white. */
export const NumberCircle = ({ number, color }: { number: number; color: string }) => (
  <Row style={[styles.circle, { backgroundColor: color }]}>
    <Text style={styles.circleText}>{number}</Text>
  </Row>
);

const badge: StyleShorthand = { layout: ['center'], self: 'start' };
const styles = {
  badge: Style({ ...badge, w: 18, h: 18, r: 9, mt: 4, bgColor: Color.VelmosBlue_L3 }),
  text: Style({ t: 'badge-m', tColor: Color.VelmosBlue }),
  large: Style({ ...badge, w: 24, h: 24, r: 12, bgColor: Color.ZuzodiRizuz_L3 }),
  largeText: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  circle: Style({ layout: ['center'], w: 24, h: 24, r: 12 }),
  circleText: Style({ t: 'b2-m', tColor: Color.White }),
};
