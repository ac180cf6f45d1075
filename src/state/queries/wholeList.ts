import type { Pages } from './usePages';
import type { useSyncQuery } from './useSyncQuery';

/** A list that comes whole, for lists that could come page by page. */
export const wholeList = <Row>({
  data,
  missing,
  isFetching,
  refetch,
}: ReturnType<typeof useSyncQuery<Row[]>>): Pages<Row> => ({
  rows: data,
  isReloading: isFetching && !!data,
  isLoadingMore: false,
  hasFailed: !!missing?.hasFailed,
  loadMore: () => {},
  reload: () => void refetch(),
  restart: () => void refetch(),
  retry: () => void refetch(),
});
