import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import type { Shape } from '../records/shapes';
// The index would make the homes of all records, for which no start should wait.
import { useShownRecords } from '../records/views';
import { loadRecords } from './loadRecords';
import { Refusal } from './refused';
import { useCancelOnLeave } from './useCancelOnLeave';
import { reloadMissing, useTruth } from './useTruth';

/** Brings nothing when it fails, and something whenever it doesn't. */
type Loader<Data> = (context: { signal: AbortSignal }) => Promise<Data | undefined>;
type Options<Data> = Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'> & {
  /** Where the data carry records that other screens show, too. */
  records?: Shape;
};

/** Why data are not there. `NotLoaded` tells it in their place. */
export interface Missing {
  /** False while they may still come. */
  hasFailed: boolean;
  /** In the words of the server. */
  refusal?: string;
  /** With all else that the page in front misses. */
  reload: () => unknown;
}
type Load<Data> = { data: Data; missing?: undefined } | { data?: undefined; missing: Missing };

/**
 * One load of the shared cache, stopped when the screen needs it no longer. A failure is no answer:
 * what came before stays, and without anything the data are `missing`.
 */
export function useSyncQuery<Data extends NonNullable<unknown>>(
  key: QueryKey | string,
  load: Loader<Data>,
  { records, ...options }: Options<Data> = {},
) {
  const queryKey = typeof key === 'string' ? [key] : key;
  useCancelOnLeave(queryKey, 'cancel query');

  const query = useQuery<Data>({
    ...options,
    queryKey,
    queryFn: async (context) => {
      const data = await loadRecords(records, () => load(context));
      if (data === undefined) throw new Error('Nothing came.');
      return data;
    },
  });
  const { refetch, error, isError: hasFailed } = query;
  const refusal = error instanceof Refusal ? error.message : undefined;
  /** Joins a load that runs already. */
  const reload = useCallback(() => refetch({ cancelRefetch: false }), [refetch]);
  useTruth(queryKey, reload, options.staleTime !== Infinity);
  const data = useShownRecords(records, query.data);
  const missing = useMemo<Missing>(
    () => ({ hasFailed, refusal, reload: () => Promise.all([reload(), reloadMissing()]) }),
    [hasFailed, refusal, reload],
  );
  const shown: Load<Data> = data === undefined ? { missing } : { data };
  return {
    ...shown,
    isFetching: query.isFetching,
    isLoading: query.isLoading,
    refetch: reload,
  };
}
