/*
 * Shows a request's completeness as a percentage in a badge and as a row of bars. `levelOf` turns
 * the degree into a level, which sets the colours and the number of filled bars. The level is kept
 * in state, so that the look stays put while no level is known for the degree.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import { BARS, levelOf, levels } from './completeness';

/** Shows the owner how much the request tells; a tap adds more. */
export function CompletenessSection({ degree, onPress }: { degree?: number; onPress: () => void }) {
  // The lowest entry serves until a degree has been matched to a level.
  const [level, setLevel] = useState(levels[0]);
  const next = levelOf(degree);
  // Setting state during render makes React render again at once, before anything with the old
  // level is shown. The comparison ends that loop, which needs `levelOf` to return the same object
  // for the same degree.
  if (next && next !== level) setLevel(next);

  // The percentage follows `degree` directly and falls to 0 without one, while the colours may
  // still be those of the last level. The first level gets no bar of its own. A bar is coloured up
  // to the level reached: with `level.bars` at 2, those for 1 and 2 are filled and one for 3 stays
  // grey. The invitation to complete the request disappears once `BARS` is reached.
  return (
    <Column style={styles.section} onPress={onPress}>
      <Row style={styles.heading}>
        <Text style={styles.title}>공고 완성도</Text>
        <View style={[styles.badge, { backgroundColor: level.badge }]}>
          <Text style={[styles.degree, { color: level.color }]}>{degree || 0}%</Text>
        </View>
        <View style={Layout.fit} />
        {level.bars < BARS && (
          <>
            <Text style={styles.more}>100% 완성하기</Text>
            <VectorIcon name="chevron-forward" size={14} color={Color.Grayscale_6} />
          </>
        )}
      </Row>
      <Row style={styles.bars}>
        {levels.slice(1).map(({ bars }) => (
          <View
            key={bars}
            style={[
              styles.bar,
              { backgroundColor: level.bars >= bars ? level.color : Color.Grayscale_3 },
            ]}
          />
        ))}
      </Row>
    </Column>
  );
}

const styles = {
  section: Style({ px: 16, pt: 12, pb: 4, g: 10, bt: 1, bColor: Color.Grayscale_2 }),
  heading: Style({ g: 6 }),
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  badge: Style({ px: 8, py: 1, r: 10 }),
  degree: Style({ t: 'c1-m' }),
  more: Style({ t: 'c1-r', mr: -4, tColor: Color.Grayscale_6 }),
  bars: Style({ g: 4 }),
  bar: Style({ layout: ['fit'], h: 8, r: 4 }),
};
