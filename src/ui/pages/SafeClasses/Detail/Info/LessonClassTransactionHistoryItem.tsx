/*
 * Draws one entry of a class's payment history: labels on top, then date and amount. Tutor and
 * parent see different labels and extras: the tutor a note on a lesson that bore the usage fee,
 * the parent a button to an open journal. The wording and the conditions come from historyTexts,
 * so this code settles just layout and colour.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { EscrowTransaction } from '@/records/escrow';
import type { Member } from '@/records/member';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';

import { dateTextOf, hasPaidUsageFee, isJournalOpen, lessonOf, titleOf } from './historyTexts';

/**
 * The item is memoized, so it is drawn again only when one of these is a different value. A
 * transaction altered in place would not show; a new object is needed.
 */
interface Props {
  isTutor: boolean;
  transaction: EscrowTransaction;
  /**
   * Not drawn; the journal page needs it together with the session id.
   */
  classId: Id;
  targetUser?: Member;
}

/**
 * Ties the divider to its text: with undefined or '' as children both disappear, so a label
 * without a session does not end in a lone divider.
 */
const Part = ({ color = Color.Grayscale_6, children }: { color?: string; children?: ReactNode }) =>
  children ? (
    <>
      <Divider height={10} />
      <Text style={[styles.label, { color }]}>{children}</Text>
    </>
  ) : null;

function TutorLabel({ transaction }: Pick<Props, 'transaction'>) {
  const { name, session } = lessonOf(transaction);
  // Make-up lessons stand out in purple. The name itself is compared, so the colour hangs on the
  // exact text that lessonOf returns.
  const color = name === '보충수업' ? Color.VelmosPurple : Color.Grayscale_6;
  return (
    <Row style={styles.labels}>
      <Text style={[styles.label, { color }]}>{name}</Text>
      <Part>{session}</Part>
    </Row>
  );
}

function ParentLabel({ transaction }: Pick<Props, 'transaction'>) {
  const { title, session, isMakeUp, kind } = titleOf(transaction);
  // Here a flag marks the make-up lesson, since the parent's title need not be the bare lesson
  // name.
  const color = isMakeUp ? Color.VelmosPurple : Color.Grayscale_6;
  // The last label tells payments from the rest by colour: orange for '결제', the other colour for
  // any other kind. A missing kind draws nothing.
  return (
    <Row style={styles.labels}>
      <Text style={[styles.label, { color }]}>{title}</Text>
      <Part>{session}</Part>
      <Part color={kind === '결제' ? Color.VelmosOrange : Color.ZuzodiRizuz_D1}>{kind}</Part>
    </Row>
  );
}

/** A payment for lessons, or what was paid out of it. */
export const LessonClassTransactionHistoryItem = memo(function LessonClassTransactionHistoryItem({
  isTutor,
  transaction,
  classId,
  targetUser,
}: Props) {
  const navigation = useAppNavigation();
  // Kept in a constant so that the check against undefined still holds inside the press handler,
  // which needs a definite id. Comparing with undefined also lets an id of 0 through.
  const sessionId = transaction.session?.id;
  // Both extras test the role first, so one entry never shows the fee note and the journal button
  // together. The button needs a session as well as an open journal: a payment that belongs to no
  // session has none.
  return (
    <View style={styles.item}>
      {isTutor ? (
        <TutorLabel transaction={transaction} />
      ) : (
        <ParentLabel transaction={transaction} />
      )}
      <Row style={styles.line}>
        <Text style={styles.date}>{dateTextOf(transaction)}</Text>
        <Text style={styles.amount}>{Parser.won(transaction.amount)}</Text>
      </Row>
      {isTutor && hasPaidUsageFee(transaction) && (
        <Text style={styles.usageFee}>벨모과외 이용요금 지불한 회차</Text>
      )}
      {!isTutor && sessionId !== undefined && isJournalOpen(transaction) && (
        <TextButton
          title="수업일지 확인하기"
          buttonColor={Color.VelmosBlue_L25}
          textColor={Color.VelmosBlue_D1}
          style={styles.button}
          isSmall
          onPress={() =>
            navigation.navigate('SessionReportDetailPage', { classId, sessionId, targetUser })
          }
        />
      )}
    </View>
  );
});

const styles = {
  item: Style({ py: 12, g: 4, bb: 1, bColor: Color.Grayscale_2 }),
  labels: Style({ g: 6 }),
  label: Style({ t: 'c1-m' }),
  line: Style({ flex: 'between', g: 8 }),
  date: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  amount: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  usageFee: Style({ t: 'c1-r', tColor: Color.ZuzodiRizuz_D1 }),
  button: Style({ self: 'start', mt: 4 }),
};
