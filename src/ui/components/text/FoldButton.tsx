/*
 * Draws a pressable row whose words and chevron follow `isOpen`. It keeps no state of its own: the
 * caller has to flip `isOpen` in answer to `onPress`, and the `fold` of `useFolded` brings both.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  /**
   * While true, the label is fixed and `title` is not shown.
   */
  isOpen: boolean;
  /** What a folded text says. */
  title?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Under a text that `useFolded` has folded. */
export const FoldButton = ({ isOpen, title = '펼쳐보기', onPress, style }: Props) => (
  <Row style={[styles.button, style]} onPress={onPress}>
    <Text style={styles.text}>{isOpen ? '접기' : title}</Text>
    <VectorIcon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={Color.Grayscale_6} />
  </Row>
);

const styles = {
  button: Style({ self: 'start', g: 2 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
};
