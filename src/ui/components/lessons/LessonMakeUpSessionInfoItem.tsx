/*
 * Shows the subject of the class in a heading, then one block per make-up session with its date
 * and fee. The subject comes from the class, dates and fees from the sessions, which are numbered
 * by their place in the array, so the caller's order decides which is '수업 1'. Without sessions the
 * heading stands alone.
 */
import { View } from 'react-native';

import type { EscrowClass, EscrowSession } from '@/records/escrow';
import { Color, Style } from '@/theme';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

interface Props {
  class_?: EscrowClass;
  /**
   * With three sessions the blocks read 수업 1 to 수업 3, and the dividing style goes on the second
   * and third only. A session without an `id` takes its index as key.
   */
  sessions?: EscrowSession[];
}

/**
 * Kept outside the component, so the labels get the same object on each render.
 */
const atTheEdge = {};

/** The make-up lessons that a request for money is for. */
export const LessonMakeUpSessionInfoItem = ({ class_, sessions = [] }: Props) => (
  <View>
    <Row style={styles.heading}>
      <EscrowLessonTypeLabel shortLabel lessonType={class_?.lessonType} labelStyle={atTheEdge} />
      <Text style={styles.title}>
        {`${Parser.convertSubjectToString(class_?.subjects, { size: 1 })} 과목에 대한 보충수업`}
      </Text>
    </Row>
    {sessions.map(({ id, makeUpSessionLessonDate, makeUpSessionLessonFee }, index) => (
      <View key={id ?? index} style={[styles.session, index > 0 && styles.next]}>
        <Row style={styles.name}>
          <EscrowLessonTypeLabel lessonType="makeup_session" labelStyle={atTheEdge} />
          <Text style={styles.number}>{`수업 ${index + 1}`}</Text>
        </Row>
        <LabeledValueText label="수업일">
          {Parser.dottedDate(makeUpSessionLessonDate)}
        </LabeledValueText>
        <LabeledValueText label="수업료">{Parser.won(makeUpSessionLessonFee)}</LabeledValueText>
      </View>
    ))}
  </View>
);

const styles = {
  heading: Style({ g: 8, mb: 16 }),
  title: Style({ t: 'b1-b', shrink: 1, tColor: Color.Grayscale_9 }),
  session: Style({ g: 8 }),
  next: Style({ mt: 12, pt: 12, bt: 1, bColor: Color.Grayscale_2 }),
  name: Style({ g: 8 }),
  number: Style({ t: 'b2-m', tColor: Color.Grayscale_7 }),
};
