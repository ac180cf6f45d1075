/*
 * Draws a controlled multiline field with a guide button and a running character count below it.
 * The owner keeps the text and gets each change back. Props not picked out by name, such as the
 * placeholder and the focus handler, go straight to the input.
 */
import { Color, Style } from '@/theme';
import { GuideButton } from '@/ui/components/buttons/GuideButton';
import { Row } from '@/ui/components/layout/Row';
import { Text, TextInput } from '@/ui/components/native';

interface Props {
  label: string;
  placeholder: string;
  /**
   * Counted by its length in UTF-16 units, so an emoji adds two or more.
   */
  value: string;
  onChangeText: (text: string) => void;
  onGuidePress: () => void;
  /**
   * Only shown beside the count; a shorter text is not held back here.
   */
  recommendedLength: number;
  height: number;
  autoFocus?: boolean;
  onFocus?: () => void;
}

/** A long text with its writing guide and the length it should reach. */
export const LongAnswer = ({
  label,
  onGuidePress,
  recommendedLength,
  height,
  value,
  ...input
}: Props) => (
  <>
    <TextInput
      {...input}
      value={value}
      multiline
      aria-label={label}
      style={[styles.field, { height }]}
    />
    <Row style={styles.below}>
      <GuideButton onPress={onGuidePress} />
      <Text style={styles.count}>
        현재 {value.length}자 / 권장 {recommendedLength}자 이상
      </Text>
    </Row>
  </>
);

const styles = {
  field: Style({ t: 'b1-r', ty: 'top', px: 16, py: 12, r: 8, b: 1 }),
  below: { marginTop: 10, justifyContent: 'space-between' },
  count: Style({ t: 'c1-r', tColor: Color.Grayscale_5 }),
} as const;
