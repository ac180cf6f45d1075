import type { QueryKey } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';

import type { ServiceResult } from '@/services/serverApi';

import type { Shape } from '../records';
import { useBusyWhile } from './useBusyWhile';
import { useSyncInfiniteQuery } from './useSyncInfiniteQuery';

interface Options {
  records?: Shape;
  /** Off, the list loads only when it is told to. */
  enabled?: boolean;
}

export interface Pages<Row> {
  /** Of every page so far; missing until the first has come. */
  rows: Row[] | undefined;
  /** Starting again from the first page. */
  isReloading: boolean;
  isLoadingMore: boolean;
  /** The last load failed. What was there before stays. */
  hasFailed: boolean;
  loadMore: () => void;
  reload: () => void;
  /** Goes on where a load failed. */
  retry: () => void;
}

/**
 * A list that a server gives page by page, counted from 1 up to an empty one. Under another key the
 * rows stay until the first answer replaces them.
 */
export function usePages<Row>(
  key: QueryKey,
  load: (page: number, signal: AbortSignal) => Promise<ServiceResult<{ list: Row[] }>>,
  { records, enabled }: Options = {},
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
      getNextPageParam: (last, pages) => (last.length > 0 ? pages.length + 1 : undefined),
    },
  );
  const { data, isError, isLoading, hasNextPage, fetchNextPage, refetch } = query;

  const [held, setHeld] = useState(data);
  const shown = data ?? (isError ? undefined : held);
  if (shown !== held) setHeld(shown);
  // Where there are no rows yet, the list itself shows that they are on their way.
  useBusyWhile(isLoading && !!held);
  const rows = useMemo(() => shown?.pages.flat() as Row[] | undefined, [shown]);

  return {
    rows,
    isReloading: query.isFetching && !query.isFetchingNextPage,
    isLoadingMore: query.isFetchingNextPage,
    hasFailed: isError,
    loadMore: () => void (hasNextPage && fetchNextPage()),
    reload: useCallback(() => void refetch(), [refetch]),
    retry: () => void (hasNextPage ? fetchNextPage() : refetch()),
  };
}
