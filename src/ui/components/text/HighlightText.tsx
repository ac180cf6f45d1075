/*
 * Splits the text at the keyword and puts the keyword back between the pieces, so the words stay
 * as they were and only the style of an occurrence changes. `more` is added after the split, which
 * keeps it free of marks.
 */
import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Color, Font, Space } from '@/theme';

import { Text } from '../native';
import { CText } from './CText';

interface Props {
  text: string;
  highlight?: string;
  /** Follows the text, and is not searched for the keyword. */
  more?: string;
  style?: StyleProp<TextStyle>;
  hightlihgtStyle?: StyleProp<TextStyle>;
  /** 0 shows every line. */
  numberOfLines?: number;
  /** Marks this occurrence alone. */
  highlightIndex?: number;
}

const baseStyle: TextStyle = {
  fontSize: Font.body1,
  ...Font.fontFamily.regular,
  color: Color.Grayscale_8,
  marginTop: Space.md,
};
const markedStyle: TextStyle = {
  ...baseStyle,
  ...Font.fontFamily.medium,
  color: Color.ZuzodiRizuz_D1,
};

export function HighlightText({
  text,
  highlight,
  more,
  style = baseStyle,
  hightlihgtStyle = markedStyle,
  numberOfLines = 4,
  highlightIndex,
}: Props) {
  // The keyword is a plain string and not a pattern, so `3.5` does not match `3x5`, and case
  // counts. Two occurrences give three pieces, hence no mark after the last one. An empty keyword
  // would split between all characters, so the text then stays whole.
  const pieces = highlight ? text.split(highlight) : [text];
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      {pieces.map((piece, index) => (
        <Fragment key={index}>
          {piece}
          {index < pieces.length - 1 && (
            <CText style={(highlightIndex ?? index) === index ? hightlihgtStyle : baseStyle}>
              {highlight}
            </CText>
          )}
        </Fragment>
      ))}
      {!!more && ` ${more}`}
    </Text>
  );
}
