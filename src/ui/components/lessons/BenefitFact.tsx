/*
 * Shows one labelled benefit as a row: the amount in won, then a label whose wording and colours
 * are looked up in `states` by the benefit's state. The caller picks the state; nothing here works
 * it out from the amount.
 */
import { Color, Layout, Style } from '@/theme';
import { Parser } from '@/utils/Parser';

import { Label } from '../labels/Label';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { Fact } from '../text/Fact';

export type BenefitState = 'paid' | 'waiting' | 'noReview';

const states: Record<BenefitState, { title: string; color: string; fontColor: string }> = {
  paid: { title: '지급완료', color: Color.ZuzodiRizuz_L2, fontColor: Color.ZuzodiRizuz_D2 },
  waiting: { title: '지급대기', color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 },
  noReview: { title: '후기 미작성', color: Color.Grayscale_2, fontColor: Color.Grayscale_6 },
};

interface Props {
  label: string;
  /**
   * Missing or 0 shows as '-', whatever the state is.
   */
  amount?: number;
  state: BenefitState;
}

/** What a student or parent gets back, and how far that has come. */
export const BenefitFact = ({ label, amount, state }: Props) => (
  <Fact label={label}>
    <Row>
      <Text style={styles.amount}>{amount ? Parser.won(amount) : '-'}</Text>
      <Label {...states[state]} />
    </Row>
  </Fact>
);

const styles = { amount: [Layout.fit, Style({ t: 'b1-m', tColor: Color.Grayscale_9 })] };
