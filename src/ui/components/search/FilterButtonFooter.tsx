/*
 * Lays out a confirm button, with a reset button before it when the caller passes `onReset`.
 * Neither keeps anything: both only call back, and the caller holds what is confirmed or reset.
 */
import { Color, Font, Layout, Radius, Space, Style } from '@/theme';

import { TextButton } from '../buttons/TextButton';
import { VectorIcon } from '../icons/VectorIcon';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  title: string;
  /**
   * Goes to the main button only, so reset can still be pressed while there is nothing to confirm.
   */
  disabled?: boolean;
  onPress: () => void;
  /** Shows the reset button. */
  onReset?: () => void;
}

/** The footer of filter sheets and pages. */
export const FilterButtonFooter = ({ title, disabled, onPress, onReset }: Props) => (
  <Row style={styles.row}>
    {onReset && (
      <Column hitSlop={15} style={styles.reset} onPress={onReset}>
        <VectorIcon name="refresh" size={20} color={Color.Grayscale_8} />
        <Text style={styles.resetText}>초기화</Text>
      </Column>
    )}
    <TextButton
      title={title}
      disabled={disabled}
      style={styles.confirm}
      textStyle={Font.style.Header3_M}
      onPress={onPress}
    />
  </Row>
);

/**
 * Margins do not collapse in React Native, so the two margins of 4 leave a gap of 8 between the
 * buttons.
 */
const styles = {
  row: { padding: Space.md },
  reset: Style({
    flex: 'center',
    item: 'center',
    w: 50,
    ratio: 1,
    m: 4,
    p: 6,
    b: 1,
    bColor: Color.Grayscale_2,
    r: Radius.md,
  }),
  resetText: [Font.style.AppBarText_R, { marginTop: 2 }],
  confirm: [Layout.fit, { margin: 4 }],
};
