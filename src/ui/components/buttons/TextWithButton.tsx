import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Row } from '../layout/Row';
import { Text } from '../native';
import { TextButton } from './TextButton';

interface Props {
  /** The value. */
  children?: string | null;
  placeholder?: string;
  buttonText?: string;
  onButtonPress?: (event: GestureResponderEvent) => void;
  buttonColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

const field = Style({ p: 8, r: 8, b: 1 });
const buttonBox = Style({ px: 12, py: 7 });
const buttonCaption = Style({ t: 'c1-m' });

/** A field that only its button fills, by opening a search or a picker. */
export function TextWithButton({
  children,
  placeholder,
  buttonText = '검색',
  onButtonPress,
  buttonColor,
  textColor,
  style,
}: Props) {
  const tColor = children ? Color.Grayscale_8 : Color.Grayscale_4;
  return (
    <Row style={[style, field]}>
      <Text style={[Style({ mx: 8, t: 'b1-r', tColor }), { flex: 1 }]}>
        {children ?? placeholder}
      </Text>
      <TextButton
        title={buttonText}
        textStyle={buttonCaption}
        buttonStyle={buttonBox}
        buttonColor={buttonColor}
        textColor={textColor}
        onPress={onButtonPress}
      />
    </Row>
  );
}
