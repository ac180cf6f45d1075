import { replaceEqualDeep } from '@tanstack/react-query';
import { type PrimitiveAtom, useAtomValue } from 'jotai';
import { useEffect, useMemo, useRef } from 'react';

import type { ServiceResult } from '@/services/serverApi';
import type { Id } from '@/utils/ids';

import type { SearchBar } from '../atoms/searchFilters';
import type { Shape } from '../records';
import { isFilled } from '../searchFilters/restoreFilters';
import { useRestoredFilters } from '../searchFilters/useRestoredFilters';
import { useLoginUser } from '../session/useLoginUser';
import { usePages } from './usePages';

interface Search<Filter, Query, Row> {
  /** Names the list in the cache. */
  name: string;
  filterAtom: PrimitiveAtom<Filter>;
  barAtom: PrimitiveAtom<SearchBar>;
  /** What the server is asked for. Must stay the same function. */
  toQuery: (filter: Filter) => Query;
  load: (
    query: Query & { page: number; userId: Id | undefined },
    signal: AbortSignal,
  ) => Promise<ServiceResult<{ list: Row[] }>>;
  /** Keeps the filter on this device, where the search is to have it again after a restart. */
  save?: (userId: Id, filter: Filter) => Promise<void>;
  records: Shape;
}

/**
 * What a filter lets through, page by page. Every change of the filter is kept and asks anew, but
 * for a switch between cards and rows.
 */
export function useSearchPages<Filter extends object, Query extends object, Row>({
  name,
  filterAtom,
  barAtom,
  toQuery,
  load,
  save,
  records,
}: Search<Filter, Query, Row>) {
  const { user } = useLoginUser();
  const userId = user?.id;
  const filter = useAtomValue(filterAtom);
  // Without the filter of the last time, the list would show others, and forget that one.
  const { isLoading } = useAtomValue(barAtom);
  const isReady = isLoading || !save;
  useRestoredFilters(user);
  const query = useMemo(() => toQuery(filter), [toQuery, filter]);
  const pages = usePages<Row>(
    [name, query],
    (page, signal) => load({ ...query, page, userId }, signal),
    { records, enabled: false },
  );
  const { reload } = pages;

  const last = useRef<{ userId: Id; filter: Filter; query: Query; gridView: unknown }>(undefined);
  useEffect(() => {
    if (!isReady || userId === undefined) return;
    const before = last.current?.userId === userId ? last.current : undefined;
    const gridView = 'gridView' in filter && filter.gridView;
    last.current = { userId, filter, query, gridView };
    // Whoever takes the last criterion back does not want it again after a restart.
    if (isFilled(filter) || isFilled(before?.filter)) void save?.(userId, filter);
    const isOtherView = before && before.gridView !== gridView;
    if (!isOtherView || replaceEqualDeep(before.query, query) !== before.query) reload();
  }, [isReady, userId, filter, query, save, reload]);

  return { filter, pages, isReady };
}
