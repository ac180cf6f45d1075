import { useContext } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { type HeaderTabBodyProps, TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { ClassReviewContext } from '../useClassReview';
import {
  type BenefitState,
  dealBenefitState,
  earnsReviewBenefit,
  reviewBenefitState,
} from './benefits';
import { useEscrowMyBenefit } from './useEscrowMyBenefit';

const states: Record<BenefitState, { title: string; color: string; fontColor: string }> = {
  paid: { title: '지급완료', color: Color.ZuzodiRizuz_L02, fontColor: Color.ZuzodiRizuz_D2 },
  waiting: { title: '지급대기', color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 },
  noReview: { title: '후기 미작성', color: Color.Grayscale_2, fontColor: Color.Grayscale_7 },
};

interface BenefitProps {
  name: string;
  amount?: number;
  state: BenefitState;
}

const Benefit = ({ name, amount, state }: BenefitProps) => (
  <Row style={styles.benefit}>
    <Text style={styles.name}>{name}</Text>
    <Text style={[Layout.fit, styles.amount]}>{amount ? Parser.won(amount) : '-'}</Text>
    <Label {...states[state]} />
  </Row>
);

interface AccountProps {
  classId: Id;
  matching: LessonMatching;
  onComplete: (account: LessonMatching) => void;
}

/** Where the parent's benefits are paid to. */
function Account({ classId, matching, onComplete }: AccountProps) {
  const navigation = useAppNavigation();
  const { benefitState, rewardBankName, rewardBankAccountNumber, rewardBankAccountHolder } =
    matching;
  if (benefitState) {
    return (
      <Section title="혜택 계좌 정보">
        <LabeledValueText label="계좌 정보">
          {`${rewardBankName ?? ''} ${rewardBankAccountNumber ?? ''}`}
        </LabeledValueText>
        <LabeledValueText label="예금주">{rewardBankAccountHolder}</LabeledValueText>
      </Section>
    );
  }
  return (
    <Section title="혜택 계좌 정보">
      <Text style={styles.text}>
        혜택을 지급 받으실 정보를 입력해 주시면 첫 달 수업료의 0.5%를 현금으로 페이백해드려요.
      </Text>
      <TextButton
        title="혜택 계좌 정보 입력하기"
        onPress={() =>
          navigation.navigate('EscrowPaybackBenefitPage', { classId, matching, onComplete })
        }
      />
    </Section>
  );
}

interface Props extends HeaderTabBodyProps {
  classId: Id;
}

/** What a parent gets back for a class, and what a review adds to it. */
export function EscrowParentBenefitInfoTab({ classId, showToast }: Props) {
  const { benefitMatching: matching, missing, changeBenefit } = useEscrowMyBenefit(classId);
  const review = useContext(ClassReviewContext);
  if (!matching) {
    return (
      <TabScrollView>
        {missing && <NotLoaded {...missing} title="혜택 정보를 불러오지 못했어요" />}
      </TabScrollView>
    );
  }

  const { payback, reviewPayback, offer } = matching;
  const hasReview = !!offer?.review || !!review?.isWritten;
  const reviewed = hasReview ? { ...matching, offer: { ...offer!, review: {} } } : matching;
  return (
    <TabScrollView style={styles.page}>
      <View style={styles.sections}>
        <Account classId={classId} matching={matching} onComplete={changeBenefit} />
        <Section title="혜택 지급 현황">
          <Benefit name="성사 혜택" amount={payback} state={dealBenefitState(matching)} />
          {earnsReviewBenefit(matching) && (
            <Benefit
              name="후기 혜택"
              amount={hasReview ? reviewPayback : undefined}
              state={reviewBenefitState(reviewed)}
            />
          )}
        </Section>
        {review?.isShown && (
          <Section>
            {!!review.reviewTitle && (
              <View style={styles.review}>
                <Text style={styles.text}>이 선생님과의 수업에 대한 후기를 남겨보세요.</Text>
                <TextButton
                  title={review.reviewTitle}
                  {...(review.reviewTitle === '후기 수정' && grey)}
                  onPress={review.openReview}
                />
              </View>
            )}
            <Text style={styles.text}>이 선생님의 평판을 남겨보세요.</Text>
            <TextButton title="평판 남기기" onPress={review.openReputationForm} />
          </Section>
        )}
      </View>
    </TabScrollView>
  );
}

const grey = { isOutline: true, buttonColor: Color.Grayscale_4, textColor: Color.Grayscale_7 };
const styles = {
  page: { backgroundColor: Color.Grayscale_1 },
  sections: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  benefit: Style({ g: 12 }),
  name: Style({ t: 'b1-r', w: 72, tColor: Color.Grayscale_6 }),
  amount: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  review: Style({ g: 12, pb: 20, mb: 8, bb: 1, bColor: Color.Grayscale_2 }),
};
