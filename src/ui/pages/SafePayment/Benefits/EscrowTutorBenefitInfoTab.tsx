/*
 * Shows a tutor the points, membership score, career entry and cash that one class has brought,
 * each in a panel of its own. The figures come from useEscrowMyBenefit for the given class and
 * pass through roundedUp before they are shown. Two of the panels also lead on, to the tutor's
 * career and to the learning materials.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Panel, PanelText } from '@/ui/components/layout/Panel';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';

import { roundedUp } from './benefits';
import { useEscrowMyBenefit } from './useEscrowMyBenefit';

const { _60: pictures } = AppAssets.images.illustration;
/**
 * Passed to MyLessonTutorDetailPage as its initialTabIndex, so it has to follow the order of the
 * tabs there.
 */
const CAREER_TAB = 4;

/**
 * Keeps the ranking and the membership score in the same tinted box, with the label and the value
 * styled alike.
 */
const Points = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.box}>
    <LabeledValueText label={label} childrenStyle={styles.points}>
      {children}
    </LabeledValueText>
  </View>
);

/** What a tutor has earned with a class, beside the fee. */
export function EscrowTutorBenefitInfoTab({ classId }: { classId: Id }) {
  const navigation = useAppNavigation();
  // The empty object stands in while there is no benefit, so the destructuring below cannot fail
  // and the panels are drawn from the start.
  const { benefitMatching = {} } = useEscrowMyBenefit(classId);
  // Any of these may be undefined. A missing lessonType is not 'demo_class', so the career panel
  // shows until the class is known to be a trial, and is then taken away.
  const { giftRank, giftLevel, learningContentCash, lessonType } = benefitMatching;
  // Used both in the sentence and in the part to highlight, so the two match to the letter: if
  // this reads 500, the sentence contains 500원 and exactly that is coloured. Formatting one of
  // them differently would lose the highlight.
  const cash = roundedUp(learningContentCash);
  return (
    <TabScrollView>
      <Panel image={pictures.trophyup} title="선생님 랭킹 점수" style={styles.panel}>
        <PanelText>
          {'선생님 랭킹이 상승하면\n선생님 목록의 상위에 노출될 확률이 높아져요!'}
        </PanelText>
        <Points label="이 수업으로 받은 과외 성사 점수">{`${roundedUp(giftRank)} + a`}</Points>
      </Panel>
      <Panel image={pictures.diamond} title="벨모과외 멤버십 점수" style={styles.panel}>
        <PanelText>
          {'벨모과외 멤버십 레벨이 오르면\n다양한 멤버십 혜택을 받으실 수 있어요.'}
        </PanelText>
        <Points label="이 수업으로 받은 점수">{`${roundedUp(giftLevel)}점`}</Points>
      </Panel>
      {lessonType !== 'demo_class' && (
        <Panel
          image={pictures.careercard}
          title="벨모과외 경력 업데이트"
          style={styles.panel}
          button={{
            title: '내 경력 관리 바로가기',
            onPress: () =>
              navigation.navigate('MyLessonTutorDetailPage', { initialTabIndex: CAREER_TAB }),
          }}
        >
          <PanelText>
            {
              '안심결제 수업 경력은 수업 진행 기간이 노출됩니다. \n수업이 오래 지속된 이유를 작성하고\n내 수업의 강점을 어필해보세요.'
            }
          </PanelText>
        </Panel>
      )}
      <Panel
        image={pictures.bookcash}
        title="학습자료실 캐시 5% 적립"
        style={[styles.panel, styles.last]}
        button={{
          title: '학습자료 찾기 바로가기',
          onPress: () => navigation.navigate('LearningContentMainPage'),
        }}
      >
        <HighlightText
          text={`이용요금의 5%인 ${cash}원이 캐시로 지급됐어요. \n벨모과외 멤버십 자료로 더 효율적인 수업을 준비해보세요.`}
          highlight={`${cash}원`}
          style={styles.text}
          hightlihgtStyle={styles.cash}
          numberOfLines={7}
        />
      </Panel>
    </TabScrollView>
  );
}

/**
 * The thick bottom border of a panel is the gap to the next one. The last panel adds its own style
 * after the shared one, and so drops that border.
 */
const styles = {
  panel: Style({ px: 16, py: 32, r: 0, bb: 8, bColor: Color.Grayscale_1, bgColor: Color.White }),
  last: { borderBottomWidth: 0 },
  box: Style({ self: 'stretch', p: 16, r: Radius.md, bgColor: Color.Grayscale_1 }),
  points: { color: Color.ZuzodiRizuz_D1 },
  text: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_6 }),
  cash: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
