import { type ReactNode, useEffect, useMemo } from 'react';

import type { ServiceResult } from '@/services/serverApi';
import { CASH, cashMoved } from '@/state/hooks/useMyLearningContentCash';
import { useInFront } from '@/state/queries/useInFront';
import { usePages } from '@/state/queries/usePages';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { HistoryCaptions } from '@/ui/components/lists/HistoryRow';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { Id } from '@/utils/ids';

/** How many rows a full page has. */
const PAGE = 10;

interface Props<Move> {
  /** Tells the histories apart. */
  kind: 'save' | 'use' | 'charge';
  load: (userId: Id, page: number, signal: AbortSignal) => Promise<ServiceResult<{ list: Move[] }>>;
  captions: readonly [string, string, string];
  /** Must stay the same function. */
  renderRow: (move: Move) => ReactNode;
  empty: ReactNode;
}

/** Ten moves of cash, and ten more with each press. */
export function HistoryList<Move>({ kind, load, captions, renderRow, empty }: Props<Move>) {
  const userId = useLoginUser().user?.id;
  const pages = usePages([CASH, userId, kind], (page, signal) => load(userId!, page, signal), {
    enabled: userId !== undefined,
  });
  // Cash is charged on the web site, too: the rows follow the balance above them.
  useInFront(() => userId !== undefined && pages.reload());
  // What has come since pushes the rows on, so that the next ones repeat some: the balance is old, too.
  const hasRepeats = useMemo(
    () => new Set(pages.rows?.map((row) => JSON.stringify(row))).size < (pages.rows?.length ?? 0),
    [pages.rows],
  );
  useEffect(() => {
    if (hasRepeats) cashMoved();
  }, [hasRepeats]);
  const mayHaveMore = pages.rows && pages.rows.length % PAGE === 0;
  return (
    <PagedList
      pages={{ ...pages, loadMore: () => {} }}
      shape="text"
      header={<HistoryCaptions names={captions} />}
      renderRow={renderRow}
      empty={empty}
      end={
        mayHaveMore && (
          <UnderlineTextButton
            title="더보기"
            color={Color.Grayscale_6}
            style={styles.more}
            onPress={pages.retry}
          />
        )
      }
    />
  );
}

const styles = { more: Style({ self: 'center', my: 20 }) };
