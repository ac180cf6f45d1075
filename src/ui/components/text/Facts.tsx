import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Color, Style } from '@/theme';

import { Text } from '../native';

interface Props {
  children: (string | false | undefined)[];
  isSmall?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** Between spaces that a browser keeps in a single line, too. */
const LINE = '\u2002|\u2002';

/** Short facts side by side, a thin line between two; what is missing leaves no line. */
export const Facts = ({ children, isSmall, numberOfLines, style }: Props) => (
  <Text numberOfLines={numberOfLines} style={[styles.facts, isSmall && styles.small, style]}>
    {children.filter(Boolean).map((fact, index) => (
      <Fragment key={index}>
        {index > 0 && <Text style={styles.line}>{LINE}</Text>}
        <Text>{fact}</Text>
      </Fragment>
    ))}
  </Text>
);

const styles = {
  facts: Style({ t: 'b1-r', tColor: Color.Grayscale_9 }),
  small: Style({ t: 'c1-r', tColor: Color.Grayscale_7 }),
  line: { fontSize: 10, color: Color.Grayscale_3 },
};
