/*
 * Draws one journal as a row: the kind of lesson, its date, and what the reader can do about it.
 * The whole row opens the journal through onPress; a parent also gets a button for that while
 * isAnswered is false, where a tutor gets a chevron. The settlement label and the warning are for
 * tutors alone.
 */
import { memo } from 'react';

import type { SessionReport } from '@/records/escrow';
import { isAnswered, isMakeUpJournal, isTrialJournal, journalPeriod } from '@/rules/journal';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Divider } from '@/ui/components/labels/Divider';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { Parser } from '@/utils/Parser';

import { settlementLabel } from './journalRow';

interface Props {
  item: SessionReport;
  isTutor: boolean;
  /** The payment provider pays nothing out before it knows the tutor. */
  showApprovalRequired: boolean;
  /**
   * Hands the item back, so one function can serve all rows and memo can skip those whose props
   * haven't changed.
   */
  onPress: (item: SessionReport) => void;
}

/**
 * Make-up is tested before trial and wins if both match. Any other journal is placed in its
 * period: month 2, number 3, total 8 reads '2개월' and '3/8회차'.
 */
function Kind({ item }: Pick<Props, 'item'>) {
  if (isMakeUpJournal(item)) return <Text style={[styles.kind, styles.makeUp]}>보충수업</Text>;
  if (isTrialJournal(item)) return <Text style={styles.kind}>시범과외</Text>;
  const { month, number, total } = journalPeriod(item);
  return (
    <Row style={styles.line}>
      <Text style={styles.kind}>{`${month}개월`}</Text>
      <Divider height={12} />
      <Text style={styles.kind}>{`${number}/${total}회차`}</Text>
    </Row>
  );
}

/**
 * Missing approval outranks a canceled lesson, so a tutor with both sees the question about the
 * lesson only once the approval is through.
 */
function warningOf({ item, isTutor, showApprovalRequired }: Props) {
  if (!isTutor) return undefined;
  if (showApprovalRequired) return '토스페이먼츠 알림톡에서 본인인증을 진행해주세요.';
  return item.state === 'canceled' ? '해당 회차의 수업 진행 여부를 확인해주세요.' : undefined;
}

/** A journal among those of its class. */
export const SessionReportItem = memo(function SessionReportItem(props: Props) {
  const { item, isTutor, showApprovalRequired, onPress } = props;
  // While approval is outstanding the warning stands alone: a 'created' journal doesn't say '학부모
  // 미확인' until then.
  const label = isTutor && !showApprovalRequired ? settlementLabel(item) : undefined;
  const warning = warningOf(props);
  return (
    <Row style={styles.row} onPress={() => onPress(item)}>
      <Column style={[Layout.fit, styles.facts]}>
        <Kind item={item} />
        <Row style={styles.line}>
          <Text style={styles.date}>{Parser.formatDate(item.lessonDate)}</Text>
          {label && <Label title={label} />}
        </Row>
        {warning && <Text style={styles.warning}>{warning}</Text>}
      </Column>
      {isTutor && <VectorIcon name="chevron-forward" size={18} color={Color.Grayscale_5} />}
      {!isTutor && !isAnswered(item) && (
        <TextButton title="수업일지 확인하기" isSmall onPress={() => onPress(item)} />
      )}
    </Row>
  );
});

const styles = {
  row: Style({ px: 16, py: 16, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  facts: Style({ g: 4 }),
  line: Style({ g: 8, wrap: true }),
  kind: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  makeUp: { color: Color.VelmosPurple },
  date: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  warning: Style({ t: 'c1-r', tColor: Color.ZidudiVov }),
};
