import type { Pages } from './usePages';
import type { Missing } from './useSyncQuery';

/** What `useSyncQuery` gives, and `useSessionData`. */
interface Load<Row> {
  data?: Row[];
  missing?: Missing;
  isFetching: boolean;
  refetch: () => unknown;
}

/** A list that comes whole, for lists that could come page by page. */
export const wholeList = <Row>({ data, missing, isFetching, refetch }: Load<Row>): Pages<Row> => ({
  rows: data,
  isReloading: isFetching && !!data,
  isLoadingMore: false,
  hasFailed: !!missing?.hasFailed,
  loadMore: () => {},
  reload: () => void refetch(),
  restart: () => void refetch(),
  retry: () => void refetch(),
});
