/*
 * Shows a parent what a class pays back: the account it goes to, the benefit for the deal and the
 * one for a review, with prompts to write a review or rate the tutor. The benefit comes from
 * useEscrowMyBenefit and the review from ClassReviewContext; dealBenefitState and
 * reviewBenefitState turn them into the states shown. Without a registered account, the account
 * section opens EscrowPaybackBenefitPage and hands it changeBenefit, so that an accepted account
 * is merged into the held benefit and the section shows it.
 */
import { useContext } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonMatching } from '@/records/matching';
import { earnsReviewBenefit } from '@/rules/review';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Section } from '@/ui/components/layout/Section';
import { BenefitFact } from '@/ui/components/lessons/BenefitFact';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { type HeaderTabBodyProps, TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';

import { ClassReviewContext } from '../useClassReview';
import { dealBenefitState, reviewBenefitState } from './benefits';
import { useEscrowMyBenefit } from './useEscrowMyBenefit';

interface AccountProps {
  classId: Id;
  matching: LessonMatching;
  /**
   * Travels to the payback page as a navigation parameter and is called there with the sent
   * account and benefitState 'waiting'.
   */
  onComplete: (account: LessonMatching) => void;
}

/** Where the parent's benefits are paid to. */
function Account({ classId, matching, onComplete }: AccountProps) {
  const navigation = useAppNavigation();
  const { benefitState, rewardBankName, rewardBankAccountNumber, rewardBankAccountHolder } =
    matching;
  // The state decides, not the account fields: a benefit with a bank name but no benefitState
  // still gets the prompt to enter an account.
  if (benefitState) {
    return (
      <Section title="혜택 계좌 정보">
        <Fact label="계좌 정보">{`${rewardBankName ?? ''} ${rewardBankAccountNumber ?? ''}`}</Fact>
        <Fact label="예금주">{rewardBankAccountHolder}</Fact>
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
  // A successful reply without a benefit arrives as {} and passes this check. What ends here is a
  // benefit not held, and the tab stays blank until `missing` is set.
  if (!matching) {
    return (
      <TabScrollView>
        {missing && <NotLoaded {...missing} title="혜택 정보를 불러오지 못했어요" />}
      </TabScrollView>
    );
  }

  const { payback, reviewPayback, offer } = matching;
  // Either source is enough: the fetched benefit, or the context, which can know of a review that
  // the held benefit does not carry.
  const hasReview = !!offer?.review || !!review?.isWritten;
  // reviewBenefitState looks at offer.review alone, so a review known just from the context is put
  // in as {}. With isWritten true, no offer and no reviewPaymentAt, the copy has offer { review:
  // {} } and gives 'waiting', where `matching` itself would give 'noReview'. Spreading an
  // undefined offer adds nothing, and the held object stays unchanged.
  const reviewed = hasReview ? { ...matching, offer: { ...offer!, review: {} } } : matching;
  return (
    <TabScrollView style={styles.page}>
      <View style={styles.sections}>
        <Account classId={classId} matching={matching} onComplete={changeBenefit} />
        <Section title="혜택 지급 현황">
          <BenefitFact label="성사 혜택" amount={payback} state={dealBenefitState(matching)} />
          {earnsReviewBenefit(matching) && (
            <BenefitFact
              label="후기 혜택"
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
                  {...(review.reviewTitle === '후기 수정' && outline)}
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

const styles = {
  page: { backgroundColor: Color.Grayscale_1 },
  sections: Style({ g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  review: Style({ g: 12, pb: 20, mb: 8, bb: 1, bColor: Color.Grayscale_2 }),
};
