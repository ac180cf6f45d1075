import { useMemo } from 'react';
import { Platform, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Text } from '../native';

export interface CTextProps extends TextProps {
  fontStyle?: StyleProp<TextStyle>;
  fontColor?: string;
}

const base = Style({ t: 'b1-r' });
const naturalLineHeight: TextStyle = { lineHeight: undefined };

// Tibetan, Javanese and Balinese letters, which people use as ornaments, are taller than our
// lines; Android cuts them off.
const tallLetters = /[\u0F00-\u0FFF\uA980-\uA9DF\u1B00-\u1B7F]/;

export function CText({ fontStyle, fontColor = Color.Grayscale_7, style, ...props }: CTextProps) {
  const { children } = props;
  const isTall = useMemo(
    () => Platform.OS === 'android' && children != null && tallLetters.test(String(children)),
    [children],
  );
  return (
    <Text
      {...props}
      style={[base, fontStyle, { color: fontColor }, style, isTall && naturalLineHeight]}
    />
  );
}
