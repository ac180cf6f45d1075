/*
 * Shows fixed notes on when lesson fees are paid out, as dotted lines in a titled box.
 */
import { Box } from '@/ui/components/layout/Box';
import { DotText } from '@/ui/components/text/DotText';

/**
 * Each text is also its React key, so no two may be the same.
 */
const notes = [
  "학부모님이 24시간 이내에 일지를 확인했거나 일지 작성 후 24시간이 경과하면 자동으로 수업료 정산이 시작됩니다. 정산이 시작되면 수업일지 목록에 '정산 진행중' 태그가 표시됩니다.",
  '토스페이먼츠(PG사)의 정책으로 인해 수업료 정산 시점이 아래와 같이 적용됩니다.',
  '평일 오후 3시에 정산이 시작된 경우 : 당일 수업료 입금',
  '평일 오후 3시 이후 또는 주말/공휴일에 정산이 시작된 경우 : 다음 영업일에 수업료 입금',
];

/** When the fee of a lesson reaches its tutor. */
export const SettlementGuide = () => (
  <Box title="수업료 정산시점 안내">
    {notes.map((note) => (
      <DotText key={note}>{note}</DotText>
    ))}
  </Box>
);
