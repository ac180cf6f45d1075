/*
 * Draws a parent's make-up lessons in two forms: a row for a lesson already paid, and a card for a
 * request that stacks its lessons above one button. The row takes a session, the card a
 * transaction whose sessions are paid together, so a press hands back the whole transaction and
 * not a single lesson.
 */
import type { EscrowSession, EscrowTransaction } from '@/records/escrow';
import { isBeingPaid } from '@/rules/payment';
import { Color, Radius, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

const dateOf = ({ makeUpSessionLessonDate }: EscrowSession) =>
  `수업일: ${Parser.dottedDate(makeUpSessionLessonDate)}`;

/** A make-up lesson that is to come. */
export const PaidMakeUpSession = ({ session }: { session: EscrowSession }) => (
  <Row style={styles.paid}>
    <Column style={styles.facts}>
      <Text style={styles.fee}>{Parser.won(session.makeUpSessionLessonFee)}</Text>
      <Text style={styles.date}>{dateOf(session)}</Text>
    </Column>
    <Row style={styles.mark}>
      <VectorIcon name="checkmark" size={18} color={Color.ZuzodiRizuz_D1} />
      <Text style={styles.markText}>결제 완료</Text>
    </Row>
  </Row>
);

interface Props {
  transaction: EscrowTransaction;
  onPress: (transaction: EscrowTransaction) => void;
}

/** The make-up lessons of one request for money. */
export function RequestedMakeUpSessions({ transaction, onPress }: Props) {
  // A transaction without sessions counts as an empty list and leaves a card with the button
  // alone.
  const { state, sessions = [] } = transaction;
  // The check picks the title and adds the quiet look; spreading false adds nothing. The button
  // gets its onPress either way.
  const isPaying = isBeingPaid(state);
  // The first line gets false in place of the next style, which React Native skips, so three
  // lessons show two dividing borders. A session without an id uses its index as key.
  return (
    <Column style={styles.card}>
      {sessions.map((session, index) => (
        <Row key={session.id ?? index} style={[styles.line, index > 0 && styles.next]}>
          <Text style={styles.fee}>{Parser.won(session.makeUpSessionLessonFee)}</Text>
          <Text style={styles.date}>{dateOf(session)}</Text>
        </Row>
      ))}
      <TextButton
        title={isPaying ? '입금 확인 중' : '보충수업료 결제하기'}
        {...(isPaying && quiet)}
        style={styles.button}
        onPress={() => onPress(transaction)}
      />
    </Column>
  );
}

const styles = {
  paid: Style({ flex: 'between', mx: 16, py: 16, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  facts: Style({ g: 4 }),
  fee: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  date: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  mark: Style({ g: 4 }),
  markText: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  card: Style({ mx: 16, mt: 12, p: 16, b: 1, r: Radius.md, bColor: Color.Grayscale_3 }),
  line: Style({ flex: 'between', g: 12, py: 10, wrap: true }),
  next: Style({ bt: 1, bColor: Color.Grayscale_2 }),
  button: Style({ mt: 8 }),
};
