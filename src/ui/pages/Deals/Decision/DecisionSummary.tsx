import type { LessonMatching } from '@/records/matching';
import { earnsPayback } from '@/rules/matching';
import { Color, Layout, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { ValueRow } from '../shared/ValueRow';

interface Props {
  deal: LessonMatching;
  /** Opens the form with what it is to begin with. */
  onChange: (toForm: LessonMatching) => void;
  onWithdraw: () => void;
}

const Title = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Row>
    <Text role="heading" aria-level={2} style={styles.title}>
      {children}
    </Text>
    <TextButton
      title="수정"
      isOutline
      buttonColor={Color.Grayscale_3}
      textColor={Color.Grayscale_7}
      buttonStyle={styles.small}
      textStyle={styles.smallText}
      onPress={onPress}
    />
  </Row>
);

const won = (amount = 0) => `${Parser.numberWithCommas(amount)}원`;
const line = <Divider width="100%" height={1} color={Color.Grayscale_2} style={Style({ my: 8 })} />;

function Account({ deal, onChange }: Omit<Props, 'onWithdraw'>) {
  const { rewardBankName, rewardBankAccountHolder, rewardBankAccountNumber, payback } = deal;
  if (rewardBankName && rewardBankAccountNumber && rewardBankAccountHolder && payback) {
    return (
      <>
        {line}
        <Title onPress={() => onChange(deal)}>페이백 혜택받을 계좌 정보</Title>
        <ValueRow label="계좌정보">{`${rewardBankName} ${rewardBankAccountNumber}`}</ValueRow>
        <ValueRow label="예금주">{rewardBankAccountHolder}</ValueRow>
        <ValueRow label="지급 예상금액">{won(payback)}</ValueRow>
      </>
    );
  }
  if (!earnsPayback(deal)) return null;
  return (
    <>
      {line}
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
  <Section>
    <Title onPress={() => onChange(deal)}>과외 수업정보</Title>
    <ValueRow label="첫 수업일">{Parser.formatDate(deal.firstLessonDate)}</ValueRow>
    <ValueRow label="첫 달 수업료">{won(deal.rewardLessonFee)}</ValueRow>
    <Account deal={deal} onChange={onChange} />
    {line}
    <Row style={styles.withdraw}>
      <Text style={[styles.text, Layout.fit]}>이 선생님과 과외를 진행하지 않기로 했어요.</Text>
      <TextButton
        title="결정 취소"
        buttonColor={Color.ZidudiVov_L3}
        textColor={Color.ZidudiVov}
        buttonStyle={styles.small}
        textStyle={styles.smallText}
        onPress={onWithdraw}
      />
    </Row>
  </Section>
);

const styles = {
  title: Style({ layout: ['fit'], t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  small: Style({ px: 12, py: 5 }),
  smallText: Style({ t: 'c1-m' }),
  withdraw: Style({ g: 12 }),
};
