/*
 * Cuts a text into runs with `textRuns` and nests each run as a `Text` of its own within one
 * `DotText`.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { Text } from '../native';
import { DotText, type DotTextProps } from './DotText';
import { textRuns } from './textRuns';

interface Props extends DotTextProps {
  children?: string;
  partialText?: string[];
  /**
   * Paired with `partialText` by index if both have the same length; otherwise the first style
   * serves all.
   */
  partialStyle?: StyleProp<TextStyle>[];
}

export const StyledDotText = ({
  children = '',
  partialText = [],
  partialStyle = [],
  ...props
}: Props) => (
  <DotText {...props}>
    {textRuns(children, partialText, partialStyle).map((run, index) => (
      <Text key={index} style={run.style}>
        {run.text}
      </Text>
    ))}
  </DotText>
);
