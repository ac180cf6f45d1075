/*
 * Draws the floating button that switches between map and list; the caller holds which one is
 * open.
 */
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  /** The list covers the map. */
  isListOpen: boolean;
  onPress: () => void;
}

/** Turns from the map to its list, and back. */
export const BottomSheetCustomFooter = ({ isListOpen, onPress }: Props) => (
  <Row style={styles.button} onPress={onPress}>
    <VectorIcon name={isListOpen ? 'map' : 'list'} size={18} color={Color.White} />
    <Text style={styles.text}>{isListOpen ? '지도보기' : '목록보기'}</Text>
  </Row>
);

const styles = {
  button: Style({
    position: { r: 15, b: 40 },
    flex: 'center',
    g: 4,
    w: 110,
    h: 40,
    r: 20,
    bgColor: Color.Grayscale_9,
  }),
  text: Style({ t: 'b1-r', tColor: Color.White }),
};
