import { Color, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  /** How many pictures there are, and may be. */
  count: string;
  onPress: () => void;
}

/** At the foot of a form: adds a picture and tells how many there are. */
export const PictureBar = ({ count, onPress }: Props) => (
  <Row aria-label="사진 추가" style={styles.bar} onPress={onPress}>
    <VectorIcon name="image-outline" size={20} color={Color.Grayscale_8} />
    <Text style={styles.count}>{count}</Text>
  </Row>
);

/** Where toasts of the page don't cover it. */
export const ABOVE_PICTURE_BAR = { b: 60 };

const styles = {
  bar: Style({ g: 8, h: 50, px: 16, bt: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
  count: Style({ t: 'b2-r', tColor: Color.Grayscale_8 }),
};
