/*
 * Lists the facts of a registered deal in one section: the lesson type, the start date, the
 * subjects and the fee of the first month. Everything is read from the given deal, and nothing is
 * kept or written here. The button beside the fee does not change the amount; it opens a dialog
 * that points to the customer centre.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenKakaoChannelDialog } from '@/ui/components/dialogs/openers';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { GetLessonType } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

export function LessonFacts({ deal }: { deal: LessonMatching }) {
  const navigation = useAppNavigation();
  // Facts may be missing. Without a type its row is left out, and trim takes away the blank that
  // would lead the title. The fee is the tutor's, else the one the parent told, else 0; as ??
  // passes over null and undefined alone, a lessonFee of 0 is shown as 0.
  const { lessonType, firstLessonDate, subjects = [], lessonFee, rewardLessonFee } = deal;
  return (
    <Section title={`${GetLessonType(lessonType) ?? ''} 수업정보`.trim()}>
      {lessonType && (
        <Fact label="과외 유형">
          <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={styles.tag} />
        </Fact>
      )}
      <Fact label="수업 시작일">{Parser.formatDate(firstLessonDate)}</Fact>
      <Fact label="수업과목">{Parser.joinNames(subjects)}</Fact>
      <Fact label="첫 달 수업료">
        <Row style={styles.fee}>
          <Text style={styles.amount}>{Parser.won(lessonFee ?? rewardLessonFee ?? 0)}</Text>
          <TextButton
            {...outline}
            isSmall
            title="수업료를 더 지급했어요"
            onPress={() =>
              OpenKakaoChannelDialog(navigation, {
                title: '수업료를 더 지급하신 경우\n고객센터로 연결해 드릴게요!',
                description:
                  '실제로 지급된 수업료와 금액이 다르거나 추가로 지급하신 수업료가 있으신 경우 고객센터에 상세한 내용을 알려주세요.',
              })
            }
          />
        </Row>
      </Fact>
    </Section>
  );
}

/**
 * The fee row may wrap: gy then parts the amount from the button below it.
 */
const styles = {
  tag: Style({ my: 2 }),
  // The button is higher than a line, and must not push the lines apart.
  fee: { ...Layout.fit, ...Style({ wrap: true, flex: 'between', gx: 8, gy: 8, my: -7 }) },
  amount: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
