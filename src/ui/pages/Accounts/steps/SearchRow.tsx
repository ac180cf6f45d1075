/*
 * Draws a pressable row with a search icon and one line of text; it takes no typing itself and
 * leaves everything to `onPress`.
 */
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  placeholder: string;
  /**
   * An empty text counts as no value: the placeholder then shows, in the paler grey.
   */
  value?: string;
  onPress: () => void;
}

/** Looks like a search field, and opens the page that searches. */
export const SearchRow = ({ placeholder, value, onPress }: Props) => (
  <Row style={styles.field} onPress={onPress}>
    <VectorIcon name="search" size={20} color={Color.Grayscale_5} />
    <Text numberOfLines={1} style={[styles.text, !value && { color: Color.Grayscale_4 }]}>
      {value || placeholder}
    </Text>
  </Row>
);

const styles = {
  field: Style({ h: 48, g: 8, px: 14, mt: 24, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  text: Style({ t: 'b1-r', layout: ['fit'], tColor: Color.Grayscale_8 }),
};
