import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';

/** The number of a line in an explanation, beside its first row of text. */
export const NumberBadge = ({ number }: { number: number }) => (
  <Row style={styles.badge}>
    <Text style={styles.text}>{number}</Text>
  </Row>
);

const styles = {
  badge: {
    ...Style({ layout: ['center'], w: 18, h: 18, r: 9, mt: 4, bgColor: Color.VelmosBlue_L3 }),
    alignSelf: 'flex-start',
  },
  text: Style({ t: 'badge-m', tColor: Color.VelmosBlue }),
} as const;
