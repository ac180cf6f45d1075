/*
 * Sets a fee in one row, led by the number of lessons and a divider when there is a count. A count
 * of 0 or none drops both; `!!` keeps a bare 0 from being rendered outside a `Text`, which React
 * Native rejects.
 */
import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

interface Props {
  /** How many lessons the fee is for, where that is told. */
  count?: number;
  fee?: number;
}

/** 4회 | 320,000원 */
export const FeeValue = ({ count, fee }: Props) => (
  <Row style={styles.row}>
    {!!count && (
      <>
        <Text style={styles.text}>{`${Parser.numberWithCommas(count)}회`}</Text>
        <Divider height={12} />
      </>
    )}
    <Text style={styles.text}>{Parser.won(fee)}</Text>
  </Row>
);

const styles = {
  row: Style({ g: 8 }),
  text: Style({ t: 'b1-m', tColor: Color.Grayscale_7 }),
};
