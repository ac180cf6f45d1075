/*
 * Draws a sample deposit record of one heading row and one entry, in which only the amount comes
 * from the caller. The date and the depositor's name are fixed text.
 */
import { Color, Style } from '@/theme';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

/** What a bank's list of deposits must show. */
export const ExampleRecord = ({ amount }: { amount: number }) => (
  <Column style={styles.card}>
    <Row style={[styles.line, styles.head]}>
      <Text style={[styles.cell, styles.name]}>입금 일자</Text>
      <Text style={[styles.cell, styles.name]}>입금자명</Text>
      <Text style={[styles.cell, styles.name, styles.wide]}>입금액</Text>
    </Row>
    <Row style={styles.line}>
      <Text style={styles.cell}>02.04</Text>
      <Text style={styles.cell}>벨모과외</Text>
      <Text style={[styles.cell, styles.amount, styles.wide]}>+ {Parser.won(amount)}</Text>
    </Row>
  </Column>
);

/**
 * Both rows use the same cell style, and wide on the same third column, which keeps headings and
 * values aligned. In the style arrays name and amount come after cell, because the later entry
 * wins and replaces the grey text colour.
 */
const styles = {
  card: Style({ r: 8, px: 12, b: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
  line: Style({ py: 12, g: 8 }),
  head: Style({ bb: 1, bColor: Color.Grayscale_2 }),
  cell: Style({ layout: ['fit'], t: 'b2-r', tx: 'center', tColor: Color.Grayscale_8 }),
  name: { color: Color.Grayscale_6 },
  amount: Style({ t: 'b2-m', tColor: Color.VelmosBlue }),
  // Holds millions in one line on a narrow phone.
  wide: { flex: 1.5 },
};
