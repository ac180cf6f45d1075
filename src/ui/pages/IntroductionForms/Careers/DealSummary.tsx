/*
 * Lists the type, subjects and first day of a registered deal as captioned rows, for reading only.
 * All of it comes from the one `matching` passed in, and a missing first date leaves its caption
 * with no value.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { LessonMatching } from '@/records/matching';
import { taughtSubjects } from '@/rules/tutor';
import { Color, Style } from '@/theme';
import { LessonTypeLabel } from '@/ui/components/labels/LessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/**
 * A string is wrapped in a Text, which React Native requires, and an element such as the type
 * label goes in as it is. Two subjects arrive as one string, like "수학, 영어".
 */
const Line = ({ caption, children }: { caption: string; children?: ReactNode }) => (
  <Row style={styles.line}>
    <Text style={styles.caption}>{caption}</Text>
    {typeof children === 'string' ? <Text style={styles.value}>{children}</Text> : children}
  </Row>
);

/** The lessons as they were registered. The tutor can't change them. */
export const DealSummary = ({ matching }: { matching: LessonMatching }) => (
  <View style={styles.lines}>
    <Line caption="과외 유형">
      <LessonTypeLabel type={matching.lessonType} />
    </Line>
    <Line caption="과외과목">
      {taughtSubjects(matching)
        .map(({ name }) => name)
        .join(', ')}
    </Line>
    <Line caption="첫 수업일">
      {matching.firstLessonDate && Parser.getQuarterFromDate(matching.firstLessonDate)}
    </Line>
  </View>
);

/**
 * The fixed caption width lines the values up in a column, and 'start' keeps a caption at the top
 * when its value wraps.
 */
const styles = {
  lines: Style({ g: 12 }),
  line: Style({ item: 'start' }),
  caption: Style({ t: 'b1-r', w: 82, tColor: Color.Grayscale_6 }),
  value: Style({ t: 'b1-r', layout: ['fit'] }),
};
