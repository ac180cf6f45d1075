/*
 * Draws one benefit as a row of picture, title and text, in which a phrase can stand out. textRuns
 * splits the text, and each run becomes a Text with its own style.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Color, Radius, Style } from '@/theme';
import type { SizedImageProps } from '@/ui/components/images/SizedImage';
import { PictureRow } from '@/ui/components/layout/PictureRow';
import { Text } from '@/ui/components/native';
import { textRuns } from '@/ui/components/text/textRuns';

export interface Benefit {
  picture: SizedImageProps['source'];
  title: string;
  text: string;
  /**
   * Without a phrase, or with an empty one, textRuns gets an empty list of phrases to mark.
   */
  highlight?: string;
}

/** One thing that a registered deal brings. */
export const BenefitCard = ({
  text,
  highlight,
  style,
  ...row
}: Benefit & { style?: StyleProp<ViewStyle> }) => (
  <PictureRow
    {...row}
    text={textRuns(text, highlight ? [highlight] : [], [styles.marked]).map((run, index) => (
      <Text key={index} style={run.style}>
        {run.text}
      </Text>
    ))}
    style={[styles.card, style]}
  />
);

/**
 * Sets neither border nor margin. A caller adds them through style, which comes last and so wins
 * over these values.
 */
const styles = {
  card: Style({ p: 16, r: Radius.md }),
  marked: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
