import { QueryClient } from '@tanstack/react-query';

/**
 * Nothing loads again by itself: a failure is told at once and repeated when the user or a screen
 * asks. A phone without network fails likewise, instead of waiting silently.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      staleTime: 3000,
      gcTime: Infinity,
      retry: false,
      networkMode: 'always',
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
    },
    mutations: { networkMode: 'always' },
  },
});

// What a write has told would be forgotten by a load that began before it: that one begins anew.
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  const { query, action } = event;
  const isTold = action.manual && action.dataUpdatedAt === undefined;
  if (!isTold || query.state.fetchStatus === 'idle' || !query.getObserversCount()) return;
  query.fetch(undefined, { cancelRefetch: true }).catch(() => {});
});

/**
 * Loads anew what a change may have moved, once it is shown. A first load that began before the
 * change doesn't know of it, and would be joined otherwise.
 */
export async function loadAnew(name: string) {
  const queryKey = [name];
  await queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data === undefined });
  await queryClient.invalidateQueries({ queryKey });
}

/** What no page could show is asked for anew: from the cache it would break the next page, too. */
export const forgetUnshown = () =>
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
