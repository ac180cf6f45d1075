/*
 * Lists the lesson type, subjects and first lesson date of a matching as read-only facts, taking
 * everything from the matching it is given. The subject names are joined with a comma, and a
 * missing first date is left out rather than formatted.
 */
import { View } from 'react-native';

import type { LessonMatching } from '@/records/matching';
import { taughtSubjects } from '@/rules/tutor';
import { Style } from '@/theme';
import { LessonTypeLabel } from '@/ui/components/labels/LessonTypeLabel';
import { Fact } from '@/ui/components/text/Fact';
import { Parser } from '@/utils/Parser';

/** The lessons as they were registered. The tutor can't change them. */
export const DealSummary = ({ matching }: { matching: LessonMatching }) => (
  <View style={styles.lines}>
    <Fact label="과외 유형">
      <LessonTypeLabel type={matching.lessonType} />
    </Fact>
    <Fact label="과외과목">
      {taughtSubjects(matching)
        .map(({ name }) => name)
        .join(', ')}
    </Fact>
    <Fact label="첫 수업일">
      {matching.firstLessonDate && Parser.getQuarterFromDate(matching.firstLessonDate)}
    </Fact>
  </View>
);

const styles = {
  lines: Style({ g: 12 }),
};
