/*
 * Shows cash that was credited and cash that was spent, as two tabs over the same HistoryList.
 * They differ in the service call, the wording and the sign that their rows hand to signedCash.
 */
import type { LearningContentCashEntry } from '@/records/learningContent';
import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { HistoryRow } from '@/ui/components/lists/HistoryRow';

import { HistoryList } from './HistoryList';
import { signedCash } from './signedCash';

const { noBookmark, _80 } = AppAssets.images.illustration;

interface Props {
  move: LearningContentCashEntry;
  /**
   * Tells which list the row stands in, not which way its amount goes: -1500 among the spent reads
   * "- 1,500", but -300 among the earned reads "-300".
   */
  sign: '+' | '-';
}

const Move = ({ move: { createdAt, ment, cash }, sign }: Props) => (
  <HistoryRow createdAt={createdAt} amount={signedCash(cash, sign)}>
    {ment}
  </HistoryRow>
);
/**
 * Both renderers live at module level, so the lists get the same function at each render without
 * useCallback.
 */
const renderEarned = (move: LearningContentCashEntry) => <Move move={move} sign="+" />;
const renderSpent = (move: LearningContentCashEntry) => <Move move={move} sign="-" />;

export const ChargeListTab = () => (
  <HistoryList
    kind="save"
    load={LearningContentCashApiService.GetSavedCashes}
    captions={['적립일', '내용', '캐시']}
    renderRow={renderEarned}
    empty={<EmptyView picture={noBookmark} title="캐시 적립 내역이 없어요!" />}
  />
);

export const UsageListTab = () => (
  <HistoryList
    kind="use"
    load={LearningContentCashApiService.GetUsedCashes}
    captions={['사용일', '내용', '캐시']}
    renderRow={renderSpent}
    empty={<EmptyView picture={_80.no_cash} title="캐시 사용 내역이 없어요!" />}
  />
);
