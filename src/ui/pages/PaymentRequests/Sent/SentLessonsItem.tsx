/*
 * Renders one asked item of a payment request as a titled block of labelled values: lesson type,
 * subjects, fee and date. It holds no state and takes the values as `sentLessons` prepared them.
 */
import { Color, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Column } from '@/ui/components/layout/Column';
import { FeeValue } from '@/ui/components/lessons/FeeValue';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import type { SentLessons } from './sentRequest';

interface Props {
  lessons: SentLessons;
  /** Where there are several, from 1. */
  number?: number;
}

/**
 * A missing `number` gives the general title, and so would 0, which is why counting starts at 1. A
 * trial has a single date, so its label differs from that of lessons that start on a date. For a
 * make-up lesson `sessionCount` is undefined and the fee is shown without a count from the plan.
 */
export const SentLessonsItem = ({ lessons, number }: Props) => (
  <Column style={styles.lessons}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {number ? `수업 ${number}` : '수업정보'}
    </Text>
    <LabeledValueText label="과외 유형">
      <EscrowLessonTypeLabel lessonType={lessons.lessonType} />
    </LabeledValueText>
    <LabeledValueText label="수업 과목">{Parser.joinNames(lessons.subjects)}</LabeledValueText>
    <LabeledValueText label="수업료">
      <FeeValue count={lessons.sessionCount} fee={lessons.fee} />
    </LabeledValueText>
    <LabeledValueText label={lessons.isTrial ? '수업일' : '수업 시작일'}>
      {Parser.dottedDate(lessons.firstLessonDate)}
    </LabeledValueText>
  </Column>
);

const styles = {
  lessons: Style({ px: 16, py: 24, g: 12 }),
  title: Style({ t: 'h3-b', mb: 4, tColor: Color.Grayscale_9 }),
};
