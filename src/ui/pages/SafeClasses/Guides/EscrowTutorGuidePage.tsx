/*
 * Lays out the rules and rewards of safe payment for tutors as a scrolling page of fixed texts.
 * The one part that depends on the user is the contract block, which adds the moment of signing
 * up. Title and BenefitItem give the blocks their common look.
 */
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { BenefitItem } from './BenefitItem';

const { illustration } = AppAssets.images;

/**
 * Second-level heading, below the page's single first-level one, so that screen readers get the
 * outline.
 */
const Title = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.subtitle}>
    {children}
  </Text>
);

function Contract() {
  const { user } = useLoginUser({ required: false });
  // Missing when there is no user or no creation time. The double negation below then leaves the
  // whole box out, and keeps an empty string from being rendered outside a Text, which React
  // Native does not allow.
  const signedUpAt =
    user?.createdAt && Parser.convertDateTimeToDateFormat(user.createdAt, 'YYYY-MM-DD HH:mm:ss');
  // The rate is plain text, not computed: at 25%, a first month of 400,000 won means a fee of
  // 100,000 won. A change of terms has to be made in the wording here.
  return (
    <Column style={styles.block}>
      <Title>벨모과외 이용계약상의 의무 이행</Title>
      <Text style={styles.text}>
        회원님께서는 회원가입시, 벨모과외에서 성사되는 과외 학생마다 첫 달 과외비의 25%를
        이용요금으로 납부하시는 벨모과외 이용약관 및 이용요금 규정에 동의하셨고, 이용계약이
        성립되었습니다.
      </Text>
      {!!signedUpAt && (
        <Box>
          <Text style={styles.small}>회원님과 벨모과외 간의 벨모과외 이용계약 성립 시점</Text>
          <Text style={styles.date}>{signedUpAt}</Text>
        </Box>
      )}
      <Text style={styles.text}>
        안심결제 방식으로 수업을 진행하시는 경우, 학부모님께 수업료 결제를 요청해주셔야 하며 위
        벨모과외 이용계약에 따라 첫 달 수업 진행 시 매 회차 수업 후에 자동으로 이용요금을 제하고
        수업료가 정산됩니다.
      </Text>
    </Column>
  );
}

/** The rules for tutors who teach under safe payment. */
export default function EscrowTutorGuidePage() {
  // The 5% cash back below is counted on the usage fee, not on the tuition: a fee of 100,000 won
  // returns 5,000 in cash.
  return (
    <PageView title="안심결제 규정 안내" style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={1} style={styles.title}>
          {'수업이 성사되셨다면\n학부모님께 수업료 결제를 요청해주세요!'}
        </Text>
        <Contract />
        <Column style={styles.block}>
          <Title>선생님을 위한 특별한 혜택 제공</Title>
          <BenefitItem
            image={illustration.trophyup}
            title="선생님 랭킹점수 부여"
            description="랭킹이 올라갈수록 선생님 찾기 목록에서 더 먼저, 더 많이 노출됩니다."
          />
          <BenefitItem
            image={illustration.cashback}
            title="학습자료실 캐시 5% 환급"
            description={
              '이용요금의 5%를 캐시로 환급해드려요.\n학습자료실 자료로 시간과 비용을 절약해보세요.'
            }
          />
        </Column>
        <Column style={styles.block}>
          <Title>안심결제로 수업 진행 시 제공되는 추가 혜택</Title>
          <Text style={styles.small}>
            기존에는 수업을 오래 지속하는 선생님을 알 수 있는 방법이 없었지만, 안심결제에서는 수업이
            지속된 기간을 정확히 알 수 있어 아래의 혜택을 추가로 드려요.
          </Text>
          <BenefitItem
            image={illustration.info_check}
            title="장기지속경향 뱃지 부여"
            description="안심결제로 수업이 3개월 이상 지속될 경우, ‘장기지속경향’ 선생님이 되어 내 소개서에 ‘장기지속경향’ 뱃지가 부여돼요."
          />
          <BenefitItem
            image={illustration.review}
            title="장기지속경향 후기 노출"
            description="안심결제로 수업을 3개월 이상 진행한 학부모님이 작성한 후기에는 ‘장기지속 후기’ 뱃지가 노출됩니다."
          />
        </Column>
        <Box>
          감사하게도 대부분(약 95%)의 선생님들께서 성실히 성사등록을 이행해 주시고 계십니다. 일부(약
          5%) 성사 미등록자에게는 사이트 이용정지 및 사안에 따라 미납액 및 3배 위약금의 합계액 청구
          관련 법적절차가 동반됩니다. (관련 벨모과외 이용약관: 제 12조)
        </Box>
      </ScrollView>
    </PageView>
  );
}

/**
 * The wide gap of 40 parts the blocks, and the 12 inside a block keeps its heading with its text.
 */
const styles = {
  page: Style({ p: 0 }),
  content: Style({ px: 16, pt: 16, pb: 40, g: 40 }),
  title: Style({ t: 'h2-b', tColor: Color.ZuzodiRizuz_D1 }),
  block: Style({ g: 12 }),
  subtitle: Style({ t: 'h3-b', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_7 }),
  small: Style({ t: 'c1-r', tColor: Color.Grayscale_6 }),
  date: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
