/*
 * Sums up a tutor's average pay, number of deals and ranking in a box that ignores touches. The
 * average pay decides whether anything is drawn.
 */
import type { LessonTutor } from '@/records/tutor';
import { Box } from '@/ui/components/layout/Box';
import { LabeledValueText } from '@/ui/components/text/LabeledValueText';

/**
 * Amounts are shown in 만원, units of ten thousand won: 1,234,567 becomes 123.46 and rounds to
 * "123만원".
 */
const UNIT = 10_000;

interface Props {
  tutor: Partial<LessonTutor>;
  payLabel: string;
}

/** What the tutor earns and has done through the service; nothing before the first deal. */
export function TutorFigures({ tutor: { user, ranking }, payLabel }: Props) {
  const { averagePay = 0, matchingCount = 0 } = user ?? {};
  if (averagePay <= 0) return null;
  return (
    <Box pointerEvents="none">
      <LabeledValueText label={payLabel}>{`${Math.round(averagePay / UNIT)}만원`}</LabeledValueText>
      <LabeledValueText label="벨모과외에서 구한 과외 건수">{`${matchingCount}건`}</LabeledValueText>
      {!!ranking && (
        <LabeledValueText label="벨모과외 과외성사 랭킹">{`${ranking}위`}</LabeledValueText>
      )}
    </Box>
  );
}
