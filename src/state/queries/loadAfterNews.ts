import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from '../queryClient';

/**
 * A load that runs already began before the news, and doesn't know them: another one follows it, which
 * all who hear something meanwhile share. Without a key any load may be the one that runs.
 */
export async function loadAfterNews(load: () => unknown, queryKey?: QueryKey) {
  const isOld = queryClient.isFetching(queryKey && { queryKey, exact: true }) > 0;
  // Others hear the same: what they load for it is no older.
  await undefined;
  await load();
  if (isOld) await load();
}
