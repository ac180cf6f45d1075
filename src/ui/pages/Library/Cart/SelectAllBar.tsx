/*
 * Draws the bar over the cart: a box that ticks or unticks everything, the count, such as 2/5, and
 * a button that removes what is ticked. All values and both actions come from the parent. The
 * button stays pressable at a count of 0, so onRemove has to cope with an empty selection.
 */
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { SelectorIcon } from '@/ui/components/selectors/SelectorIcon';

interface Props {
  count: number;
  total: number;
  isAll: boolean;
  onToggle: () => void;
  onRemove: () => void;
}

export const SelectAllBar = ({ count, total, isAll, onToggle, onRemove }: Props) => (
  <Row style={styles.bar}>
    <Row role="checkbox" aria-checked={isAll} onPress={onToggle}>
      <SelectorIcon icon="md-square-outline" selectIcon="md-checkbox" selected={isAll} />
      <Text style={styles.text}>{`전체선택(${count}/${total})`}</Text>
    </Row>
    <ThrottledPressable hitSlop={10} onPress={onRemove}>
      <Text style={styles.remove}>선택삭제</Text>
    </ThrottledPressable>
  </Row>
);

const styles = {
  bar: Style({ flex: 'between', px: 16, py: 12, bb: 1, bColor: Color.Grayscale_2 }),
  text: Style({ t: 'b1-r' }),
  remove: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
