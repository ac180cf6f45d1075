/*
 * Explains to a tutor why deals have to be registered: first the contract made by joining, then
 * the benefits, and last what happens to those who do not register. Only the time of the contract
 * comes from data. The percentages and terms are fixed text, so a change of the rules has to be
 * made here by hand.
 */
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Box } from '@/ui/components/layout/Box';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { type Benefit, BenefitCard } from './BenefitCard';

const pictures = AppAssets.images.illustration;

/**
 * The titles serve as React keys in the list below, so they have to differ from one another. No
 * entry sets a highlight, so these cards appear without a marked phrase.
 */
const benefits: Benefit[] = [
  {
    picture: pictures.trophyup,
    title: '선생님 랭킹점수 부여',
    text: '랭킹이 올라갈수록 선생님 찾기 목록에서 더 먼저, 더 많이 노출돼요.',
  },
  {
    picture: pictures.cashback,
    title: '학습자료실 캐시 5% 환급',
    text: '이용요금의 5%를 캐시로 환급해드려요.\n학습자료실 자료로 시간과 비용을 절약해보세요.',
  },
];

/** Why a tutor owes it to the service to register each deal. */
export default function LessonMatchingGuidePage() {
  const { user } = useLoginUser();
  // The creation time of the account stands for the start of the contract, in line with the text
  // above it, which says that the terms were accepted on joining. As long as there is no user, the
  // formatter is given undefined.
  const agreedAt = Parser.convertDateTimeToDateFormat(user?.createdAt, 'YYYY-MM-DD HH:mm:ss');
  return (
    <PageView title="성사등록 안내" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          과외 성사등록을 해야하는 이유!
        </Text>
        <Text role="heading" aria-level={2} style={styles.subtitle}>
          벨모과외 이용계약상의 의무 이행
        </Text>
        <Text style={styles.text}>
          회원님은 벨모과외에 가입하면서 이용약관과 이용요금 규정에 동의하셨어요. 이에 따라
          벨모과외를 통해 구한 모든 학생의 첫 달 수업료의 25%를 이용요금으로 납부하는 이용계약이
          성립되었습니다.
        </Text>
        <Box style={styles.contract}>
          {`회원님과 벨모과외 간의 벨모과외 이용계약 성립 시점\n${agreedAt}`}
        </Box>
        <Text role="heading" aria-level={2} style={styles.subtitle}>
          선생님을 위한 특별한 혜택 제공
        </Text>
        {benefits.map((benefit) => (
          <BenefitCard key={benefit.title} {...benefit} style={styles.benefit} />
        ))}
        <Text style={styles.note}>
          대부분(약 95%)의 선생님은 성실하게 성사등록을 하고 계십니다. 성사등록을 하지 않는 일부(약
          5%)의 선생님은 사이트 이용이 정지되며, 경우에 따라 이용약관 제12조에 의거해 미납된
          이용요금과 그 3배에 해당하는 위약금을 청구하는 법적 절차가 진행됩니다.
        </Text>
      </ScrollView>
    </PageView>
  );
}

/**
 * The padding sits on the scrolled content and not on the page, so the content can scroll right up
 * to the page's edges. The benefit style adds the border and the gap that BenefitCard leaves to
 * its caller.
 */
const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, pt: 24, pb: 40 }),
  title: Style({ t: 'h1-b', tColor: Color.ZuzodiRizuz_D1 }),
  subtitle: Style({ t: 'h3-m', mt: 32, tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', mt: 8, tColor: Color.Grayscale_7 }),
  contract: Style({ mt: 16 }),
  benefit: Style({ b: 1, mt: 12 }),
  note: Style({ t: 'b2-r', mt: 24, tColor: Color.Grayscale_6 }),
};
