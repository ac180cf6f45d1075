/*
 * Draws one chosen item as a rounded label whose whole surface, not just the cross, takes the
 * press.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Font, Radius, Space, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  name?: string;
  /**
   * Also decides the spoken label: with it, "온라인" is announced as "온라인 삭제"; without it no
   * aria-label is set, though the cross is still drawn.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A chosen item, with a cross to take it away. */
export const LabelBubble = ({ name, onPress, style }: Props) => (
  <Row aria-label={onPress && `${name} 삭제`} style={[bubble, style]} onPress={onPress}>
    <Text style={text}>{name}</Text>
    <VectorIcon name="close-circle" size={16} color={Color.Grayscale_7} />
  </Row>
);

const bubble = Style({
  g: Space.sm,
  mt: Space.md,
  mr: Space.md,
  py: 5,
  px: Space.lg,
  r: Radius.xl,
  bgColor: Color.Grayscale_1,
});
const text = { ...Font.style.Caption1_R, color: Color.Grayscale_7 };
