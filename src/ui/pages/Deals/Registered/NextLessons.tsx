/*
 * Tells what can follow a trial or short lessons, and leads there. A deal that already has lessons
 * after it gets a button to those; another gets a text and a button that depend on its lesson
 * type. The ways to the other pages come from useConversion, which takes the offer, the deal and
 * onChange out of the same props, so a form completed there reports to the caller of this section.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Utility } from '@/utils/Utility';

import type { RegisteredDealParams } from '../params';
import { useConversion } from './useConversion';

interface Props extends Pick<RegisteredDealParams, 'offer' | 'onChange'> {
  deal: LessonMatching;
}

/** What becomes of a trial, or of lessons for a short time. */
export function NextLessons(props: Props) {
  const { deal } = props;
  const { openForm, openDecision } = useConversion(props, useAppNavigation());
  // This comes before the lesson type is looked at, so a trial that has gone on is not offered for
  // registration again. openDecision hands this same key to the next page.
  if (deal.changedNormalKey) {
    return (
      <Section>
        <Text style={styles.title}>
          시범과외 후 이 선생님과 정식으로 수업을 진행하기로 결정했어요!
        </Text>
        <TextButton {...lightGreen} title="내가 등록한 정규 수업정보 보기" onPress={openDecision} />
      </Section>
    );
  }
  // Short lessons go to the web page of the customer centre, other types to the form. The text
  // below asks for demo_class instead, so a further type has to be thought of in both places.
  const isShort = deal.lessonType === 'short_term';
  // Each text is also the key of its element, so no two in a list may be equal.
  const texts =
    deal.lessonType === 'demo_class'
      ? [
          '시범과외 후 정식으로 수업을 진행하기로 결정하신 경우 아래의 버튼을 눌러 정규수업으로 등록해주세요.',
          '성사등록한 과외와 관련한 문제가 발생할 경우 벨모과외에서 도와드릴 수 있고, 추가 페이백 혜택도 받을 수 있어요.',
        ]
      : ['정규 수업으로 이어진 경우 아래 버튼을 눌러 벨모과외 고객센터에 성사여부를 알려주세요!'];
  return (
    <Section>
      <Row>
        <EscrowLessonTypeLabel lessonType={deal.lessonType} labelStyle={styles.tag} />
        <Text style={styles.title}>를 진행하셨네요!</Text>
      </Row>
      {texts.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      <TextButton
        title="정규 수업으로 이어졌어요"
        onPress={() => (isShort ? Utility.OpenURL(settings.customerCentre) : openForm())}
      />
    </Section>
  );
}

const styles = {
  title: Style({ t: 'h3-m', shrink: 1, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  tag: Style({ mr: 4 }),
};
