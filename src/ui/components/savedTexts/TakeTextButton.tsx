import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

/** Leads from a form to the texts that can be taken into it. */
export const TakeTextButton = ({ onPress }: { onPress: () => void }) => (
  <Row style={styles.button} onPress={onPress}>
    <VectorIcon name="download" size={14} color={Color.Grayscale_7} />
    <Text style={styles.text}>불러오기</Text>
  </Row>
);

const styles = {
  button: Style({ g: 4, px: 12, py: 6, r: 16, b: 1 }),
  text: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
};
