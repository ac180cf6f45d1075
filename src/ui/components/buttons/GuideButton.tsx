/*
 * Draws a rounded grey pill that holds an info icon and a fixed caption, and passes `onPress` on
 * to the Row that forms the pill.
 */
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

import { Color, Font, Style } from '@/theme';

import { CustomIcon } from '../icons/CustomIcon';
import { InfoIcon } from '../icons/pictures';
import { Row } from '../layout/Row';
import { Text } from '../native';

interface Props {
  /**
   * Goes to the outer View, so a caller can place the button while the pill keeps its own padding
   * and colour.
   */
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

const pill = Style({ px: 12, py: 6, r: 12, bgColor: Color.Grayscale_1 });
const caption = [Font.style.Body2_R, Style({ ml: 4, tColor: Color.Grayscale_7 })];

/** Stands beside a form's title and opens its writing guide. */
export function GuideButton({ style, onPress }: Props) {
  return (
    <View style={style}>
      <Row style={pill} onPress={onPress}>
        <CustomIcon icon={InfoIcon} size={18} />
        <Text style={caption}>작성가이드</Text>
      </Row>
    </View>
  );
}
