import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Font } from '@/theme';

const padding = (own: unknown, vertical: unknown, extra: number) => {
  const given = own ?? vertical ?? 0;
  return typeof given === 'number' ? given + extra : extra;
};

/**
 * iOS draws the text of a single-line input too low when it has a line height; the same height
 * comes from paddings instead.
 */
export function lineHeightAsPadding(style: StyleProp<TextStyle>): TextStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  const fontSize = flat.fontSize || Font.body2;
  const extra = ((flat.lineHeight || Font.body2_line_height) - fontSize) / 2;
  return {
    ...flat,
    fontSize,
    lineHeight: 0,
    paddingVertical: 0,
    paddingTop: padding(flat.paddingTop, flat.paddingVertical, extra),
    paddingBottom: padding(flat.paddingBottom, flat.paddingVertical, extra),
  };
}
