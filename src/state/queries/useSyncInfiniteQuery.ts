import {
  type InfiniteData,
  type QueryFunctionContext,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
  useQueryClient,
} from '@tanstack/react-query';
import { useCallback, useState } from 'react';

import { type Shape, useShownRecords } from '../records';
import { loadRecords } from './loadRecords';
import { useCancelOnLeave } from './useCancelOnLeave';
import { useTruth } from './useTruth';

type PageNumber = number | undefined;
const noop = () => {};

/** `pageParam` is absent for the first page. */
type PageLoader<Page> = (context: { pageParam?: number; signal: AbortSignal }) => Promise<Page>;

type Options<Page> = Omit<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, PageNumber>, QueryKey, PageNumber>,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam'
> & {
  getNextPageParam: (lastPage: Page, pages: Page[]) => number | null | undefined;
  /** Where a page carries records that other screens show, too. */
  records?: Shape;
  /** People read on in it: it never begins again by itself. */
  isFeed?: boolean;
};

/** The paged twin of `useSyncQuery`. */
export function useSyncInfiniteQuery<Page>(
  key: QueryKey | string,
  load: PageLoader<Page>,
  { records, isFeed, ...options }: Options<Page>,
) {
  const queryKey = typeof key === 'string' ? [key] : key;
  useCancelOnLeave(queryKey, 'cancel infinity query');

  const queryClient = useQueryClient();
  const pageByPage = {
    queryKey,
    queryFn: (context: QueryFunctionContext<QueryKey, PageNumber>) =>
      loadRecords(records, () => load(context)),
    initialPageParam: undefined as PageNumber,
    getNextPageParam: options.getNextPageParam,
  };
  const query = useInfiniteQuery({ ...options, ...pageByPage });
  const [pages] = useState(() => records && { pages: records });
  const { fetchNextPage, refetch } = query;
  /** Joins a load that runs already, as the next page does: a list asks for it more than once. */
  const reload = useCallback(() => refetch({ cancelRefetch: false }), [refetch]);
  // A search would begin at its top again. Its rows follow what their own pages learn.
  useTruth(queryKey, reload, options.enabled !== false && !isFeed);
  return {
    data: useShownRecords(pages, query.data),
    hasNextPage: query.hasNextPage,
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isLoading: query.isLoading,
    isFetched: query.isFetched,
    isSuccess: query.isSuccess,
    isError: query.isError,
    fetchNextPage: useCallback(() => fetchNextPage({ cancelRefetch: false }), [fetchNextPage]),
    refetch: reload,
    /** Loads the first page alone, which then takes the place of all that were there. */
    async restart() {
      // It would join a next page that is on its way.
      await queryClient.cancelQueries({ queryKey, exact: true });
      await queryClient.infiniteQuery({ ...pageByPage, pages: 1, staleTime: 0 }).catch(noop);
    },
  };
}
