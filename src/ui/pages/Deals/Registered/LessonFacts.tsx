import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { OpenKakaoChannelDialog } from '@/ui/components/dialogs/openers';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { ValueRow } from '@/ui/components/text/ValueRow';
import { GetLessonType } from '@/utils/labels';
import { Parser } from '@/utils/Parser';

const LABEL_WIDTH = 82;

export function LessonFacts({ deal }: { deal: LessonMatching }) {
  const navigation = useAppNavigation();
  const { lessonType, firstLessonDate, subjects = [], lessonFee, rewardLessonFee } = deal;
  return (
    <Section title={`${GetLessonType(lessonType) ?? ''} 수업정보`.trim()}>
      {lessonType && (
        <ValueRow label="과외 유형" labelWidth={LABEL_WIDTH}>
          <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={styles.tag} />
        </ValueRow>
      )}
      <ValueRow label="수업 시작일" labelWidth={LABEL_WIDTH}>
        {Parser.formatDate(firstLessonDate)}
      </ValueRow>
      <ValueRow label="수업과목" labelWidth={LABEL_WIDTH}>
        {Parser.joinNames(subjects)}
      </ValueRow>
      <ValueRow label="첫 달 수업료" labelWidth={LABEL_WIDTH}>
        <Row style={styles.fee}>
          <Text style={styles.amount}>{Parser.won(lessonFee ?? rewardLessonFee ?? 0)}</Text>
          <TextButton
            title="수업료를 더 지급했어요"
            isOutline
            buttonColor={Color.Grayscale_3}
            textColor={Color.Grayscale_7}
            buttonStyle={styles.small}
            textStyle={styles.smallText}
            onPress={() =>
              OpenKakaoChannelDialog(navigation, {
                title: '수업료를 더 지급하신 경우\n고객센터로 연결해 드릴게요!',
                description:
                  '실제로 지급된 수업료와 금액이 다르거나 추가로 지급하신 수업료가 있으신 경우 고객센터에 상세한 내용을 알려주세요.',
              })
            }
          />
        </Row>
      </ValueRow>
    </Section>
  );
}

const styles = {
  tag: Style({ my: 2 }),
  fee: { ...Layout.fit, ...Style({ wrap: true, flex: 'between', gx: 8, gy: 8 }) },
  amount: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  small: Style({ px: 8, py: 3 }),
  smallText: Style({ t: 'c1-r' }),
};
