/*
 * Shows a stored review score beside a star icon, halving it on the way, so 9 reads as 4.5. A
 * missing value counts as 0 and shows 0.
 */
import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

/** Stored from 0 to 10, shown as up to five stars. */
export const Score = ({ value = 0 }: { value?: number }) => (
  <Row style={styles.score}>
    <VectorIcon name="star" size={12} color={Color.ZuzodiRizuz_D1} />
    <Text style={styles.text}>{value / 2}</Text>
  </Row>
);

const styles = {
  score: Style({ g: 2, px: 6, py: 2, r: 4, bgColor: Color.ZuzodiRizuz_L2 }),
  text: Style({ t: 'c2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
