/*
 * Shows the topic chosen for a question, or a prompt as long as there is none, in a row that calls
 * `onPress`.
 */
import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  name?: string;
  onPress: () => void;
}

/** The one topic of a question. */
export const TopicRow = ({ name, onPress }: Props) => (
  <Row style={styles.row} onPress={onPress}>
    <Text style={[styles.name, !name && styles.empty]}>{name ?? '주제 선택'}</Text>
    <VectorIcon name="chevron-forward" size={16} color={Color.Grayscale_6} />
  </Row>
);

/**
 * `empty` stands after `name` in the row's list of styles, so its paler color wins.
 */
const styles = {
  row: Style({ px: 16, py: 14, bb: 1, bColor: Color.Grayscale_2 }),
  name: [Layout.fit, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })],
  empty: { color: Color.Grayscale_5 },
};
