import { hashKey, type InfiniteData, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo, useState } from 'react';

import type { ServiceResult } from '@/services/serverApi';

import { isHome, type Shape } from '../records';
import { useBusyWhile } from './useBusyWhile';
import { useSyncInfiniteQuery } from './useSyncInfiniteQuery';
import { reloadMissing } from './useTruth';

interface Options {
  records?: Shape;
  /** People read on in it: it never begins again by itself. */
  isFeed?: boolean;
  /** Off, the list loads only when it is told to. */
  enabled?: boolean;
}

export interface Pages<Row> {
  /** Of every page so far; missing until the first has come. */
  rows: Row[] | undefined;
  /** The number of the page that may follow. */
  next?: number;
  /** Starting again from the first page. */
  isReloading: boolean;
  isLoadingMore: boolean;
  /** The last load failed. What was there before stays. */
  hasFailed: boolean;
  loadMore: () => void;
  /** Loads every page anew that is there. */
  reload: () => void;
  /** Begins again with the first page alone, however far one has read. */
  restart: () => void;
  /** Goes on where a load failed. */
  retry: () => void;
}

/** New rows push the others on, so that the next page begins with some that are there already. */
function withoutRepeats<Row>(rows: Row[], records: Shape | undefined): Row[] {
  if (!records || !isHome(records)) return rows;
  const known = new Set<unknown>();
  return rows.filter((row) => {
    const id = records.idOf(row as Record<string, unknown>);
    if (id === undefined) return true;
    return !known.has(id) && known.add(id);
  });
}

const pageAfter = (pages: unknown[][]) => (pages.at(-1)?.length ? pages.length + 1 : undefined);

/**
 * Who comes back to a list that was left begins at its top: the pages below would load for nothing.
 */
function useFirstPageLater(key: QueryKey) {
  const queryClient = useQueryClient();
  const hash = hashKey(key);
  useEffect(
    () => () => {
      const query = queryClient.getQueryCache().get(hash);
      // This screen still counts as one.
      if (!query || query.getObserversCount() > 1) return;
      queryClient.setQueryData<InfiniteData<unknown>>(
        query.queryKey,
        (all) => all && { pages: all.pages.slice(0, 1), pageParams: all.pageParams.slice(0, 1) },
        { updatedAt: query.state.dataUpdatedAt },
      );
    },
    [hash, queryClient],
  );
}

/**
 * A list that a server gives page by page, counted from 1 up to an empty one. Under another key the
 * rows stay until the first answer replaces them.
 */
export function usePages<Row>(
  key: QueryKey,
  load: (page: number, signal: AbortSignal) => Promise<ServiceResult<{ list: Row[] }>>,
  { records, enabled, isFeed }: Options = {},
): Pages<Row> {
  const query = useSyncInfiniteQuery<Row[]>(
    key,
    async ({ pageParam = 1, signal }) => {
      const { isSuccess, list } = await load(pageParam, signal);
      if (!isSuccess || !list) throw new Error('A page did not arrive.');
      return list;
    },
    {
      records,
      enabled,
      isFeed,
      getNextPageParam: (_, pages) => pageAfter(pages),
    },
  );
  const { data, isError, isLoading, hasNextPage, fetchNextPage, refetch } = query;

  const [held, setHeld] = useState(data);
  const shown = data ?? (isError ? undefined : held);
  if (shown !== held) setHeld(shown);
  // Where there are no rows yet, the list itself shows that they are on their way.
  useBusyWhile(isLoading && !!held);
  const [shape] = useState(records);
  const rows = useMemo(
    () => shown && withoutRepeats(shown.pages.flat() as Row[], shape),
    [shown, shape],
  );
  useFirstPageLater(key);

  return {
    rows,
    next: shown && pageAfter(shown.pages),
    isReloading: query.isFetching && !query.isFetchingNextPage,
    isLoadingMore: query.isFetchingNextPage,
    hasFailed: isError,
    loadMore: () => void (hasNextPage && fetchNextPage()),
    reload: useCallback(() => void refetch(), [refetch]),
    restart: () => void query.restart(),
    retry: () => void (hasNextPage ? fetchNextPage() : Promise.all([refetch(), reloadMissing()])),
  };
}
