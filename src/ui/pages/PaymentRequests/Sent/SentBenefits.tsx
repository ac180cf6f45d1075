/*
 * Lists what a tutor gains from the asked lessons, as a heading and a stack of panels.
 * `benefitsOf` decides from the lessons which benefits apply and in what order, and the component
 * looks up a prepared panel for each name. The lessons thus settle the choice, while `matching`
 * supplies just the figures inside the panels.
 */
import { Fragment, type ReactElement } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import {
  BenefitPanel,
  BenefitPanels,
  CareerPanel,
  CashPanel,
  LevelPanel,
  RankPanel,
} from '@/ui/components/lessons/BenefitPanels';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';
import { introductionTab } from '@/utils/tabs';

import { benefitsOf, type SentBenefit, type SentLessons } from './sentRequest';

const { illustration } = AppAssets.images;

interface Props {
  lessons: readonly SentLessons[];
  /** Tells the figures. */
  matching?: LessonMatching;
}

/** What the tutor will gain once the parent has paid. */
export function SentBenefits({ lessons, matching = {} }: Props) {
  // Used by the career and cash panels, which both replace the current page instead of opening one
  // on top.
  const navigation = useAppNavigation();
  const { isContinuing, benefits } = benefitsOf(lessons);
  // Worked out once because the cash panel shows it twice, in its sentence and as its figure.
  const cash = Parser.roundedUp(matching.learningContentCash);

  // The `Record` type makes the compiler ask for a panel whenever a name is added to
  // `SentBenefit`. The elements are all created here, but those that `benefitsOf` leaves out are
  // never rendered.
  const panels: Record<SentBenefit, ReactElement> = {
    rank: (
      <RankPanel
        isStacked
        label="이 수업으로 받게 될 과외 성사 점수"
        points={`${Parser.roundedUp(matching.giftRank)}점 + a`}
      />
    ),
    level: (
      <LevelPanel
        isStacked
        image={illustration._60.V_update}
        label="이 수업으로 받게 될 점수"
        points={`${Parser.roundedUp(matching.giftLevel)}점`}
      />
    ),
    career: (
      <CareerPanel
        onPress={() =>
          navigation.replace('MyLessonTutorDetailPage', {
            initialTabIndex: introductionTab.careers,
          })
        }
      />
    ),
    cash: (
      <CashPanel
        image={illustration._60.bookcash3x}
        text={`이용요금의 5%인 ${cash}원을 캐시로 지급받아요.\n벨모과외 학습자료 찾기에서 더 효율적인 수업을 준비해보세요.`}
        cash={cash}
        onPress={() => navigation.replace('LearningContentMainPage')}
      />
    ),
    badge: (
      <BenefitPanel
        image={illustration.certificated}
        title="장기지속경향 뱃지"
        description="안심결제로 진행한 장기지속 수업이 많을수록 장기지속경향 등급이 올라가며, 등급에 맞는 뱃지를 소개서에 노출해드려요."
      />
    ),
    review: (
      <BenefitPanel
        image={illustration.review}
        title="장기지속 후기"
        description="나와 안심결제 수업을 3개월 이상 지속한 학부모님이 작성해주신 후기에는 [장기지속] 뱃지를 노출해드려요."
      />
    ),
    recommendation: (
      <BenefitPanel
        image={illustration.excellent}
        title="수업이 오래 지속되는 선생님으로 추천"
        description="추후 스마트 선생님 추천 시스템이 도입될 경우, [수업이 오래 지속되는 선생님]으로 추천해드려요."
      />
    ),
  };

  // The heading counts the panels below it unless the lessons continue: first regular lessons give
  // 7, a trial 6 because the career panel drops out. A later month shows 4 panels under a heading
  // without a number.
  return (
    <>
      <Column style={styles.heading}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {isContinuing
            ? '이 안심결제 수업이 지속되면?'
            : `이 안심결제 수업이 성사되면\n받을 수 있는 혜택 ${benefits.length}`}
        </Text>
      </Column>
      <BenefitPanels>
        {benefits.map((name) => (
          <Fragment key={name}>{panels[name]}</Fragment>
        ))}
      </BenefitPanels>
    </>
  );
}

const styles = {
  heading: Style({ px: 16, pt: 32, bt: 8, bColor: Color.Grayscale_1 }),
  title: Style({ t: 'h2-b', tx: 'center', tColor: Color.Grayscale_9 }),
};
