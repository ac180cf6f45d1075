/*
 * Shows date and fee of a decision in a card, with the payback account beneath them. The card and
 * the account part both lead to the form through the same onChange, and each hands over the deal
 * that the form is to start from.
 */
import type { LessonMatching } from '@/records/matching';
import { Color, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { CardLine, ChangeableTitle, DecisionCard } from '@/ui/components/lessons/DecisionCard';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { earnsPayback } from '../shared/dealState';

interface Props {
  deal: LessonMatching;
  /** Opens the form with what it is to begin with. */
  onChange: (toForm: LessonMatching) => void;
  onWithdraw: () => void;
}

/**
 * Ends in one of three ways: the full account with the expected amount, an invitation to enter
 * one, or nothing. earnsPayback decides only between the last two.
 */
function Account({ deal, onChange }: Omit<Props, 'onWithdraw'>) {
  const { rewardBankName, rewardBankAccountHolder, rewardBankAccountNumber, payback } = deal;
  // All four values have to be filled. An empty string or a payback of 0 counts as missing, so a
  // half-entered account is not shown.
  if (rewardBankName && rewardBankAccountNumber && rewardBankAccountHolder && payback) {
    return (
      <>
        <CardLine />
        <ChangeableTitle onPress={() => onChange(deal)}>페이백 혜택받을 계좌 정보</ChangeableTitle>
        <LabeledValueText label="계좌정보">{`${rewardBankName} ${rewardBankAccountNumber}`}</LabeledValueText>
        <LabeledValueText label="예금주">{rewardBankAccountHolder}</LabeledValueText>
        <LabeledValueText label="지급 예상금액">{Parser.won(payback)}</LabeledValueText>
      </>
    );
  }
  if (!earnsPayback(deal)) return null;
  // A missing fee is passed on as 0. headingOf treats 0 like none, so a deal that the tutor has
  // completed still opens with the words that the tutor came first.
  return (
    <>
      <CardLine />
      <Text style={styles.text}>
        혜택을 지급 받으실 정보를 입력해 주시면 첫 달 수업료의 0.5%를 현금으로 페이백해드려요.
      </Text>
      <TextButton
        {...lightGreen}
        title="혜택 계좌 정보 입력하기"
        onPress={() => onChange({ ...deal, rewardLessonFee: deal.rewardLessonFee ?? 0 })}
      />
    </>
  );
}

export const DecisionSummary = ({ deal, onChange, onWithdraw }: Props) => (
  <DecisionCard
    firstLessonDate={deal.firstLessonDate}
    fee={deal.rewardLessonFee}
    onChange={() => onChange(deal)}
    // The tutor's part alone is nothing that they could take back.
    onWithdraw={deal.rewardLessonFee ? onWithdraw : undefined}
  >
    <Account deal={deal} onChange={onChange} />
  </DecisionCard>
);

const styles = { text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }) };
