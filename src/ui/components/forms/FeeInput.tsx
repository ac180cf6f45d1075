import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { CTextInput } from '@/ui/components/text/CTextInput';

interface Props {
  /** What the amount is, for those who can't see where the field stands. */
  label: string;
  value: string;
  onChangeText: (digits: string) => void;
}

/** More would be no fee, and no number that can be counted on. */
const MOST_DIGITS = 9;

/** An amount in whole won. */
export const FeeInput = ({ label, value, onChangeText }: Props) => (
  <Row style={styles.field}>
    <CTextInput
      aria-label={label}
      valueType="number"
      keyboardType="number-pad"
      maxLength={MOST_DIGITS}
      placeholder="금액 입력"
      placeholderTextColor={Color.Grayscale_4}
      value={value}
      onChangeText={onChangeText}
      style={styles.input}
    />
    <Text style={styles.unit}>원</Text>
  </Row>
);

const styles = {
  field: Style({ h: 48, b: 1, r: 8 }),
  input: {
    ...Style({ layout: ['fit'], t: 'b1-r', tColor: Color.Grayscale_8, pl: 16 }),
    height: 46,
  },
  unit: Style({ t: 'b1-r', px: 16, tColor: Color.Grayscale_8 }),
};
