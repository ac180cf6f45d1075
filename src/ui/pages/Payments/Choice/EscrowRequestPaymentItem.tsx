import { View } from 'react-native';

import type { AskedItem } from '@/rules/payment';
import { Color, Radius, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { FeeValue } from '@/ui/components/lessons/FeeValue';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

interface Props {
  item: AskedItem;
  isChosen: boolean;
  isNextPlanPayment: boolean;
  onPress: () => void;
}

const atTheEdge = {};
const PAY = '이 수업을 결제할게요';

/** One class or make-up lesson that the parent may pay for. The whole card takes the press. */
export function EscrowRequestPaymentItem({ item, isChosen, isNextPlanPayment, onPress }: Props) {
  const { class_, plan, session, fee } = item;
  const lessonType = plan?.lessonType ?? class_?.lessonType;
  const isTrial = lessonType === 'demo_class';
  const isFirstMonth = lessonType === 'normal' && !isNextPlanPayment;
  const line = isChosen ? Color.ZuzodiRizuz : Color.Grayscale_2;
  return (
    <ThrottledPressable
      role="checkbox"
      aria-checked={isChosen}
      style={[styles.card, { borderColor: line }, isChosen && styles.chosen]}
      onPress={() => onPress()}
    >
      {class_ && (
        <Row style={styles.subjects}>
          <EscrowLessonTypeLabel shortLabel lessonType={lessonType} labelStyle={atTheEdge} />
          <Text style={styles.subject}>{class_.subjects?.map(({ name }) => name).join(', ')}</Text>
        </Row>
      )}
      <LabeledValueText label={session || isTrial ? '수업일' : '수업 시작일'}>
        {Parser.dottedDate(session ? session.makeUpSessionLessonDate : plan?.firstLessonDate)}
      </LabeledValueText>
      <LabeledValueText label={isFirstMonth ? '첫 달 수업료' : '수업료'}>
        <FeeValue count={isTrial ? undefined : plan?.totalSessionCount} fee={fee} />
      </LabeledValueText>
      <View style={[styles.divider, { backgroundColor: line }]} />
      <DefaultCheckBoxItem name={PAY} selected={isChosen} />
    </ThrottledPressable>
  );
}

const styles = {
  card: Style({ p: 16, g: 12, b: 1, r: Radius.md, bgColor: Color.White }),
  chosen: { backgroundColor: Color.ZuzodiRizuz_L3 },
  subjects: Style({ item: 'start', g: 8 }),
  subject: Style({ t: 'b1-m', shrink: 1, tColor: Color.Grayscale_8 }),
  divider: Style({ h: 1 }),
};
