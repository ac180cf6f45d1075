/*
 * Explains with two worked cases how a tutor of several subjects fills in the lesson form: as one
 * class when the subjects share hours and fee, or as one class for each subject when they do not.
 * A Case sets out the rule, the terms agreed with the parent, and then the form entries that
 * follow from them. The page holds no state and sends nothing; its one button opens the customer
 * centre.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { Utility } from '@/utils/Utility';

import { LessonFeeRequestItem } from './LessonFeeRequestItem';

/**
 * Text, agreed terms and samples are given separately and nothing derives one from another, so a
 * change to one has to be carried over to the others by hand.
 */
interface CaseProps {
  title: string;
  text: string;
  /** The part of the text that tells one case from the other. */
  highlight: string;
  /**
   * The subject doubles as the React key of its row, so it has to be different for each row of a
   * case.
   */
  agreed: [subject: string, terms: string][];
  children: ReactNode;
}

/**
 * Draws the label, the rule, a line, the agreed terms and the samples, from top to bottom. In both
 * uses the highlight repeats the beginning of the text word for word; reword one and the other has
 * to follow.
 */
const Case = ({ title, text, highlight, agreed, children }: CaseProps) => (
  <Column style={styles.case}>
    <Row>
      <Label title={title} color={Color.ZuzodiRizuz_L02} fontColor={Color.ZuzodiRizuz_D2} />
    </Row>
    <HighlightText
      text={text}
      highlight={highlight}
      style={styles.caseText}
      hightlihgtStyle={styles.marked}
      numberOfLines={0}
    />
    <View style={styles.line} />
    {agreed.map(([subject, terms]) => (
      <Row key={subject} style={styles.agreed}>
        <Text style={styles.subject}>{subject}</Text>
        <Text style={styles.terms}>{terms}</Text>
      </Row>
    ))}
    <Column style={styles.samples}>{children}</Column>
  </Column>
);

/** Shows a tutor of several subjects whether to enter one class or more. */
export default function EnterLessonInfoPopupPage() {
  // In case 1 both subjects cost 50만원 together, so there is one sample with a fee of 500000. Case
  // 2 splits the same sum into 200000 and 300000, in two samples numbered 1 and 2. The fees thus
  // occur twice, in words and as numbers, while the lesson count of 8 stands in the samples alone.
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView>
        <Column style={styles.heading}>
          <Text style={styles.title}>여러 과목을 수업하시는 경우,</Text>
          <Text role="heading" aria-level={1} style={styles.title}>
            <Text style={styles.strong}>{'내가 해당하는 케이스의 방법으로\n수업정보를 입력'}</Text>
            해주세요
          </Text>
          <Text style={styles.example}>예) 확통, 문학 두 과목을 모두 진행할 때</Text>
        </Column>
        <Case
          title="케이스 1"
          text="모든 과목을 같은 요일/시간에 수업하고, 수업료도 한 번에 받는 경우: 모든 과목을 합쳐서 등록"
          highlight="모든 과목을 같은 요일/시간에 수업하고, 수업료도 한 번에"
          agreed={[['문학, 확통:', '모두 월요일 2시 진행,\n두 과목 합쳐서 월 50만원을 받는 경우']]}
        >
          <LessonFeeRequestItem
            index={1}
            item={{ lessonSubjects: '문학, 확통', lessonCount: 8, lessonFee: 500000 }}
          />
        </Case>
        <Case
          title="케이스 2"
          text="과목별로 수업 일수와 수업일이 다르고 수업료도 각각 받는 경우: 과목별로 수업정보 등록"
          highlight="과목별로 수업 일수와 수업일이 다르고 수업료도 각각"
          agreed={[
            ['문학:', '월요일 2시, 월 수업료 20만원'],
            ['확통:', '수요일 3시, 월 수업료 30만원'],
          ]}
        >
          <LessonFeeRequestItem
            index={1}
            item={{ lessonSubjects: '문학', lessonCount: 8, lessonFee: 200000 }}
          />
          <LessonFeeRequestItem
            index={2}
            item={{ lessonSubjects: '확통', lessonCount: 8, lessonFee: 300000 }}
          />
        </Case>
        <Box style={styles.footer}>
          <Text style={styles.help}>
            수업정보 입력 관련 도움이 필요하시다면 벨모과외 고객센터로 문의해주세요.
          </Text>
          <TextButton
            {...outline}
            isSmall
            title="고객센터 바로가기"
            onPress={() => void Utility.OpenURL(settings.customerCentre)}
          />
        </Box>
      </ScrollView>
    </PageView>
  );
}

/**
 * Heading, cases and footer each bring their own side spacing of 16, since the page is set to have
 * no padding. That lets the thick top border of a case run the full width.
 */
const styles = {
  heading: Style({ px: 16, pt: 8, pb: 24 }),
  title: Style({ t: 'h1-m', tColor: Color.Grayscale_9 }),
  strong: Style({ t: 'h1-b', tColor: Color.ZuzodiRizuz_D2, bgColor: Color.ZuzodiRizuz_L02 }),
  example: Style({ t: 'b2-r', mt: 12, tColor: Color.Grayscale_5 }),
  case: Style({ px: 16, py: 24, g: 12, bt: 8, bColor: Color.Grayscale_1 }),
  caseText: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  marked: Style({ t: 'h3-m', tColor: Color.ZuzodiRizuz_D1 }),
  line: Style({ h: 1, bgColor: Color.Grayscale_2 }),
  agreed: Style({ item: 'start', g: 8 }),
  subject: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  terms: Style({ t: 'b1-r', shrink: 1, tColor: Color.Grayscale_7 }),
  samples: Style({ mt: 4, g: 12 }),
  footer: Style({ m: 16, item: 'start' }),
  help: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
