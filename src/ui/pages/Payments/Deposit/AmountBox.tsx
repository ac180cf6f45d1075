import type { EscrowTransaction } from '@/records/escrow';
import { askedItems } from '@/rules/payment';
import { Color, Radius, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

import { totalOf } from '../shared/answer';

/** What is to be transferred, for each class or make-up lesson and together. */
export function AmountBox({ transaction }: { transaction: EscrowTransaction }) {
  const items = askedItems(transaction);
  return (
    <>
      <Column style={styles.box}>
        {items.map(({ id, class_, fee }, index) => (
          <LabeledValueText
            key={id}
            label={
              class_
                ? Parser.convertSubjectToString(class_.subjects, { size: 1, noNeedCountText: true })
                : `보충수업 ${index + 1}`
            }
          >
            {Parser.won(fee)}
          </LabeledValueText>
        ))}
      </Column>
      <Row style={styles.total}>
        <Text style={styles.label}>결제금액</Text>
        <Text style={styles.amount}>{Parser.won(totalOf(items))}</Text>
      </Row>
    </>
  );
}

const styles = {
  box: Style({ mt: 24, p: 16, g: 12, b: 1, bColor: Color.Grayscale_2, r: Radius.md }),
  total: Style({ flex: 'between', mt: 8, p: 16, g: 12, r: Radius.md, bgColor: Color.Grayscale_1 }),
  label: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  amount: Style({ t: 'h2-b', shrink: 1, tColor: Color.Grayscale_9 }),
};
