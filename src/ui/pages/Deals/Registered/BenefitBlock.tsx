import type { LessonMatching } from '@/records/matching';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { ValueRow } from '@/ui/components/text/ValueRow';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { type BenefitRow, benefitsOf, hasAccount } from './benefits';

interface Props {
  deal: LessonMatching;
  hasReview: boolean;
}

const LABEL_WIDTH = 90;

const tags: Record<BenefitRow['state'], { color: string; fontColor: string }> = {
  지급완료: { color: Color.ZuzodiRizuz_L2, fontColor: Color.ZuzodiRizuz_D2 },
  지급대기: { color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 },
  '후기 미작성': { color: Color.Grayscale_2, fontColor: Color.Grayscale_6 },
};

/** What the deal gives back, and where it goes. */
export function BenefitBlock({ deal, hasReview }: Props) {
  const rows = benefitsOf(deal, hasReview);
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
          isOutline
          buttonColor={Color.Grayscale_4}
          textColor={Color.Grayscale_7}
          onPress={() => Utility.OpenURL(settings.customerCentre)}
        />
      </Section>
    );
  }
  return (
    <>
      <Section title="혜택 계좌 정보">
        <ValueRow label="계좌정보" labelWidth={LABEL_WIDTH}>
          {`${deal.rewardBankName} ${deal.rewardBankAccountNumber}`}
        </ValueRow>
        <ValueRow label="예금주" labelWidth={LABEL_WIDTH}>
          {deal.rewardBankAccountHolder}
        </ValueRow>
      </Section>
      <Section title="혜택 지급 현황">
        {rows.map(({ label, amount, state }) => (
          <ValueRow key={label} label={label} labelWidth={LABEL_WIDTH}>
            <Row style={styles.row}>
              <Text style={styles.amount}>{amount ? Parser.won(amount) : '-'}</Text>
              <Label {...tags[state]} title={state} />
            </Row>
          </ValueRow>
        ))}
      </Section>
    </>
  );
}

const styles = {
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  row: { ...Layout.fit, ...Style({ flex: 'between' }) },
  amount: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
};
