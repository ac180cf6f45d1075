/*
 * Shows one labelled score as a figure and as stars, converting between scores up to 10 and stars
 * at half that scale. The score is held here and reported through `onChange`.
 */
import { useState } from 'react';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { StarView } from '@/ui/components/reviews/StarView';

interface Props {
  label: string;
  labelWidth: number;
  /** From 0 to 10. */
  initialScore?: number;
  onChange: (score: number) => void;
}

export function ScoreLayout({ label, labelWidth, initialScore = 0, onChange }: Props) {
  // Reads `initialScore` only on the first render, so a later change of that prop does not move
  // the stars.
  const [score, setScore] = useState(initialScore);
  return (
    <Row role="group" aria-label={label} style={styles.row}>
      <Text style={[styles.label, { width: labelWidth }]}>{label}</Text>
      <Text style={styles.figure}>{score / 2}</Text>
      <StarView
        value={score / 2}
        size={28}
        onSelectScore={(stars) => {
          // Four stars are kept and reported as 8, while a score of 7 is shown as 3.5.
          setScore(stars * 2);
          onChange(stars * 2);
        }}
      />
    </Row>
  );
}

const styles = {
  row: Style({ flex: 'center' }),
  label: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  figure: Style({ t: 'h3-b', w: 44, tx: 'center', tColor: Color.ZuzodiRizuz }),
};
