/*
 * Draws a row that looks like an input but acts as a button, with a title and an arrow. It holds
 * no value itself: the parent passes the chosen name or a prompt as the title and opens the
 * picking page on a press.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  title: string;
  /** Off, the field is pale, and a press still tells why. */
  isEnable: boolean;
  onPress: () => void;
  /**
   * Applied last, so it overrides the field's own look, the pale one included.
   */
  style?: StyleProp<ViewStyle>;
}

/** A field that another page fills. */
export const InputButtonArea = ({ title, isEnable, onPress, style }: Props) => (
  <Row role="button" style={[styles.field, !isEnable && styles.pale, style]} onPress={onPress}>
    <Text
      numberOfLines={1}
      style={[styles.title, { color: isEnable ? Color.Grayscale_8 : Color.Grayscale_4 }]}
    >
      {title}
    </Text>
    <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_6} />
  </Row>
);

const styles = {
  field: Style({ px: 16, h: 48, g: 8, b: 1, r: Radius.md, bColor: Color.Grayscale_3 }),
  pale: { backgroundColor: Color.Grayscale_1 },
  title: Style({ layout: ['fit'], t: 'b1-r' }),
};
