import {
  type InfiniteData,
  type QueryKey,
  useInfiniteQuery,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import { useCallback } from 'react';

import { useCancelOnLeave } from './useCancelOnLeave';

type PageNumber = number | undefined;

/** `pageParam` is absent for the first page. */
type PageLoader<Page> = (context: { pageParam?: number; signal: AbortSignal }) => Promise<Page>;

type Options<Page> = Omit<
  UseInfiniteQueryOptions<Page, Error, InfiniteData<Page, PageNumber>, QueryKey, PageNumber>,
  'queryKey' | 'queryFn' | 'initialPageParam' | 'getNextPageParam'
> & { getNextPageParam: (lastPage: Page, pages: Page[]) => number | null | undefined };

/** The paged twin of `useSyncQuery`. */
export function useSyncInfiniteQuery<Page>(
  key: QueryKey | string,
  load: PageLoader<Page>,
  options: Options<Page>,
) {
  const queryKey = typeof key === 'string' ? [key] : key;
  useCancelOnLeave(queryKey, 'cancel infinity query');

  const query = useInfiniteQuery({
    ...options,
    queryKey,
    queryFn: load,
    initialPageParam: undefined as PageNumber,
  });
  const { fetchNextPage, refetch } = query;
  return {
    data: query.data,
    hasNextPage: query.hasNextPage,
    isFetching: query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isLoading: query.isLoading,
    isFetched: query.isFetched,
    isSuccess: query.isSuccess,
    /** Both join a load that runs already: a list asks for its next page more than once. */
    fetchNextPage: useCallback(() => fetchNextPage({ cancelRefetch: false }), [fetchNextPage]),
    refetch: useCallback(() => refetch({ cancelRefetch: false }), [refetch]),
  };
}
