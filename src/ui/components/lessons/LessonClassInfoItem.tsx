/*
 * Lists the subject, date and fee of one class. The period picked by `askedPeriodOf` comes first;
 * where it lacks a value, the type falls back to the class, and the date and fee to the matching.
 * The type then decides the caption of the date and whether a lesson count is shown.
 */
import { View } from 'react-native';

import type { EscrowClass } from '@/records/escrow';
import type { LessonMatching } from '@/records/matching';
import { askedPeriodOf } from '@/rules/class';
import { Color, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { FeeValue } from './FeeValue';

interface Props {
  class_?: EscrowClass;
  /** Tells date and fee where no period does. */
  matching?: LessonMatching;
}

/** What a request for money is for: subjects, beginning and fee of one class. */
export function LessonClassInfoItem({ class_ = {}, matching }: Props) {
  // The fallbacks from this period use `??`, so a period fee of 0 stays 0 even if the matching
  // says 400,000.
  const shown = askedPeriodOf(class_);
  const lessonType = shown?.lessonType ?? class_.lessonType;
  // A trial shows '수업일' instead of '수업 시작일' and passes a count of 0, which makes `FeeValue` leave
  // the count out.
  const isTrial = lessonType === 'demo_class';
  // An empty text drops the whole subject row, and the type label with it.
  const subjectText = Parser.convertSubjectToString(class_.subjects, {
    size: 1,
    noNeedCountText: true,
  });
  return (
    <View style={styles.rows}>
      {!!subjectText && (
        <LabeledValueText label="수업 과목">
          <Row style={styles.subjects}>
            <Text style={styles.value}>{subjectText}</Text>
            <EscrowLessonTypeLabel shortLabel lessonType={lessonType} />
          </Row>
        </LabeledValueText>
      )}
      <LabeledValueText label={isTrial ? '수업일' : '수업 시작일'}>
        {Parser.dottedDate(shown?.firstLessonDate ?? matching?.firstLessonDate)}
      </LabeledValueText>
      <LabeledValueText label="수업료">
        <FeeValue
          count={isTrial ? 0 : shown?.totalSessionCount}
          fee={shown?.lessonFee ?? matching?.lessonFee}
        />
      </LabeledValueText>
    </View>
  );
}

const styles = {
  rows: Style({ g: 8 }),
  subjects: Style({ shrink: 1 }),
  value: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_7 }),
};
