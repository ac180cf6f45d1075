/*
 * Shows a bordered box that names the kind of lessons held and offers one button for telling that
 * they went on as regular ones. The lesson type feeds the label in the heading and picks the text
 * below it. The box holds no state and hands each press to its parent.
 */
import type { LessonType } from '@/records/matching';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface Props {
  lessonType: LessonType;
  /**
   * Runs under both wordings, so the parent must pass the action that fits: registering after
   * 'demo_class', telling the customer centre otherwise.
   */
  onPress: () => void;
}

/** Asks whether lessons that were meant to end have gone on. */
export const ContinueBox = ({ lessonType, onPress }: Props) => (
  <Column style={styles.box}>
    <Row style={styles.heading}>
      <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={styles.label} />
      <Text style={styles.title}>를 진행하셨네요!</Text>
    </Row>
    <Text style={styles.text}>
      {lessonType === 'demo_class'
        ? '정규 수업으로 전환된 경우 아래의 버튼을 눌러 정규수업으로 등록해주세요.'
        : '정규 수업으로 전환된 경우 아래의 버튼을 눌러 벨모과외 고객센터에 성사여부를 알려주세요!'}
    </Text>
    <TextButton title="정규 수업으로 이어졌어요" onPress={onPress} />
  </Column>
);

const styles = {
  box: Style({ p: 16, g: 12, r: 8, b: 1, bColor: Color.Grayscale_2 }),
  heading: Style({ g: 4 }),
  label: {},
  title: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
