/*
 * Shows a value or its placeholder in a bordered row, with a small TextButton behind it. It holds
 * no value of its own: both press handlers belong to the caller, who passes the new text back as
 * `children`.
 */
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
  /** Pressing the value itself; without it only the button reacts. */
  onPress?: (event: GestureResponderEvent) => void;
  buttonColor?: string;
  textColor?: string;
  /**
   * Comes before `field` in the style list, so the field's own padding, radius and border win over
   * the same keys given here.
   */
  style?: StyleProp<ViewStyle>;
}

const field = Style({ p: 8, r: 8, b: 1 });
const value = Style({ layout: ['fit'], self: 'stretch', mx: 8 });
const buttonBox = Style({ px: 12, py: 7 });
const buttonCaption = Style({ t: 'c1-m' });

/** A field that is filled by opening a search or a picker. */
export function TextWithButton({
  children,
  placeholder,
  buttonText = '검색',
  onButtonPress,
  onPress,
  buttonColor,
  textColor,
  style,
}: Props) {
  // An empty string counts as no value, just like null: the colour here and the `||` below both
  // fall to the placeholder.
  const tColor = children ? Color.Grayscale_8 : Color.Grayscale_4;
  return (
    <Row style={[style, field]}>
      <Row style={value} hitSlop={8} onPress={onPress}>
        <Text style={Style({ t: 'b1-r', tColor, shrink: 1 })}>{children || placeholder}</Text>
      </Row>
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
