/*
 * Shows a tutor the points, level score and cash that a class has brought, as a row of panels fed
 * by useEscrowMyBenefit. Until the benefit is held, the tab is blank or tells that loading failed.
 * The career and cash panels also lead on to other pages.
 */
import { useAppNavigation } from '@/platform/navigation';
import {
  BenefitPanels,
  CareerPanel,
  CashPanel,
  LevelPanel,
  RankPanel,
} from '@/ui/components/lessons/BenefitPanels';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';
import { introductionTab } from '@/utils/tabs';

import { useEscrowMyBenefit } from './useEscrowMyBenefit';

/** What a tutor has earned with a class, beside the fee. */
export function EscrowTutorBenefitInfoTab({ classId }: { classId: Id }) {
  const navigation = useAppNavigation();
  const { benefitMatching, missing } = useEscrowMyBenefit(classId);
  // An empty benefit {} is truthy and goes on to the panels, so their figures can be undefined
  // there.
  if (!benefitMatching) {
    return (
      <TabScrollView>
        {missing && <NotLoaded {...missing} title="혜택 정보를 불러오지 못했어요" />}
      </TabScrollView>
    );
  }

  // lessonType decides on the career panel: it is left out for 'demo_class' and shown for other
  // values, a missing one included.
  const { giftRank, giftLevel, learningContentCash, lessonType } = benefitMatching;
  // Built once because the cash panel shows it twice, in its sentence and as its amount. The 5% in
  // that sentence is fixed wording; the amount is taken from the benefit and not worked out here.
  const cash = `${Parser.roundedUp(learningContentCash)}원`;
  return (
    <TabScrollView>
      <BenefitPanels>
        <RankPanel
          label="이 수업으로 받은 과외 성사 점수"
          points={`${Parser.roundedUp(giftRank)} + a`}
        />
        <LevelPanel label="이 수업으로 받은 점수" points={`${Parser.roundedUp(giftLevel)}점`} />
        {lessonType !== 'demo_class' && (
          <CareerPanel
            onPress={() =>
              navigation.navigate('MyLessonTutorDetailPage', {
                initialTabIndex: introductionTab.careers,
              })
            }
          />
        )}
        <CashPanel
          text={`이용요금의 5%인 ${cash}이 캐시로 지급됐어요. \n벨모과외 멤버십 자료로 더 효율적인 수업을 준비해보세요.`}
          cash={cash}
          onPress={() => navigation.navigate('LearningContentMainPage')}
        />
      </BenefitPanels>
    </TabScrollView>
  );
}
