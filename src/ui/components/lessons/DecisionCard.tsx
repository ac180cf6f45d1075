/*
 * Shows the first lesson date and the first month's fee of a decision, under a heading with a
 * button to change them. The caller's children follow the facts, and below them, only if
 * `onWithdraw` is given, come a line, a sentence and a button to take the decision back. The card
 * holds no state: both buttons only call back, so changing, asking for confirmation and storing
 * are up to the caller.
 */
import type { ReactNode } from 'react';

import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';
import { Parser } from '@/utils/Parser';

/** A heading whose facts can be changed. */
export const ChangeableTitle = ({
  children,
  onPress,
}: {
  children: string;
  onPress: () => void;
}) => (
  <Row>
    <Text role="heading" aria-level={2} style={styles.title}>
      {children}
    </Text>
    <TextButton {...outline} isSmall title="수정" onPress={onPress} />
  </Row>
);

export const CardLine = () => (
  <Divider width="100%" height={1} color={Color.Grayscale_2} style={styles.line} />
);

interface Props {
  /**
   * Goes to `Parser.formatDate` even when undefined; the row isn't hidden.
   */
  firstLessonDate?: string;
  /**
   * Undefined becomes 0 through the default, so `Parser.won` is handed a number and the row is
   * still drawn.
   */
  fee?: number;
  /** Between the facts and the way to take them back. */
  children?: ReactNode;
  onChange: () => void;
  /** Missing: the viewer has decided nothing yet. */
  onWithdraw?: () => void;
}

/** When the lessons that a student or parent has decided on begin, and for how much. */
export const DecisionCard = ({
  firstLessonDate,
  fee = 0,
  children,
  onChange,
  onWithdraw,
}: Props) => (
  <Section>
    <ChangeableTitle onPress={onChange}>과외 수업정보</ChangeableTitle>
    <LabeledValueText label="첫 수업일">{Parser.formatDate(firstLessonDate)}</LabeledValueText>
    <LabeledValueText label="첫 달 수업료">{Parser.won(fee)}</LabeledValueText>
    {children}
    {onWithdraw && (
      <>
        <CardLine />
        <Row style={styles.withdraw}>
          <Text style={[styles.text, Layout.fit]}>
            {'이 선생님과 과외를\n진행하지 않기로 했어요.'}
          </Text>
          <TextButton
            title="결정 취소"
            buttonColor={Color.ZidudiVov_L3}
            textColor={Color.ZidudiVov}
            isSmall
            onPress={onWithdraw}
          />
        </Row>
      </>
    )}
  </Section>
);

const styles = {
  title: Style({ layout: ['fit'], t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  withdraw: Style({ g: 12 }),
  line: Style({ my: 8 }),
};
