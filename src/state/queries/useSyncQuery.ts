import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useCallback } from 'react';

import { type Shape, useShownRecords } from '../records';
import { loadRecords } from './loadRecords';
import { useCancelOnLeave } from './useCancelOnLeave';

type Loader<Data> = (context: { signal: AbortSignal }) => Promise<Data | null | undefined | void>;
type Options<Data> = Omit<UseQueryOptions<Data | null>, 'queryKey' | 'queryFn'> & {
  /** Where the data carry records that other screens show, too. */
  records?: Shape;
};

/** One load of the shared cache, stopped when the screen needs it no longer. */
export function useSyncQuery<Data>(
  key: QueryKey | string,
  load: Loader<Data>,
  { records, ...options }: Options<Data> = {},
) {
  const queryKey = typeof key === 'string' ? [key] : key;
  useCancelOnLeave(queryKey, 'cancel query');

  const query = useQuery<Data | null>({
    ...options,
    queryKey,
    // The cache takes null for "nothing", but not undefined.
    queryFn: async (context) => (await loadRecords(records, () => load(context))) ?? null,
  });
  const { refetch } = query;
  return {
    data: useShownRecords(records, query.data),
    isFetching: query.isFetching,
    isLoading: query.isLoading,
    isFetched: query.isFetched,
    isFetchedAfterMount: query.isFetchedAfterMount,
    isStale: query.isStale,
    /** Joins a load that runs already. */
    refetch: useCallback(() => refetch({ cancelRefetch: false }), [refetch]),
  };
}
