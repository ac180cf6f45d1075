/*
 * Draws a dot for each slide and colors the current one. To a screen reader the row is a single
 * image, labeled with the position.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Dot } from '../text/Dot';

interface Props {
  count: number;
  /**
   * Counts from 0, while the label counts from 1: a `current` of 1 is read as the second. Outside
   * the range no dot is lit.
   */
  current: number;
  size?: number;
  /** Between two dots. */
  gap?: number;
  color?: string;
  inactiveColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Which of the slides is showing. */
export const SlideDots = ({
  count,
  current,
  size = 10,
  gap = 8,
  color = Color.ZuzodiRizuz,
  inactiveColor = Color.Grayscale_2,
  style,
}: Props) => (
  <Row style={[dots, { gap }, style]} role="img" aria-label={`${count}장 중 ${current + 1}번째`}>
    {Array.from({ length: count }, (_, index) => (
      <Dot key={index} size={size} color={index === current ? color : inactiveColor} />
    ))}
  </Row>
);

const dots = Style({ flex: 'center' });
