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
