/*
 * Shows the benefits of a deal in one of three ways: nothing when there are none, a hint to
 * contact the customer centre when no account is known, or the account followed by the state of
 * each benefit.
 */
import type { LessonMatching } from '@/records/matching';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Section } from '@/ui/components/layout/Section';
import { BenefitFact } from '@/ui/components/lessons/BenefitFact';
import { Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { Utility } from '@/utils/Utility';

import { benefitsOf, hasAccount } from './benefits';

interface Props {
  deal: LessonMatching;
  hasReview: boolean;
}

/** What the deal gives back, and where it goes. */
export function BenefitBlock({ deal, hasReview }: Props) {
  // The rows depend on the review too, so the parent has to pass the current hasReview for them to
  // be right.
  const rows = benefitsOf(deal, hasReview);
  // Comes before the account check, so a deal without benefits does not ask for an account.
  if (!rows.length) return null;
  if (!hasAccount(deal)) {
    return (
      <Section>
        <Text style={styles.text}>
          성사등록 혜택 계좌정보를 입력하지 않으셨네요. 혜택 지급을 원하시면 고객센터로
          연락해주세요.
        </Text>
        <TextButton
          title="고객센터 바로가기"
          {...outline}
          onPress={() => Utility.OpenURL(settings.customerCentre)}
        />
      </Section>
    );
  }
  // Reached only with an account and at least one row, so neither section is drawn without cause.
  // Row labels serve as keys and must differ.
  return (
    <>
      <Section title="혜택 계좌 정보">
        <Fact label="계좌정보">{`${deal.rewardBankName} ${deal.rewardBankAccountNumber}`}</Fact>
        <Fact label="예금주">{deal.rewardBankAccountHolder}</Fact>
      </Section>
      <Section title="혜택 지급 현황">
        {rows.map((row) => (
          <BenefitFact key={row.label} {...row} />
        ))}
      </Section>
    </>
  );
}

const styles = {
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
