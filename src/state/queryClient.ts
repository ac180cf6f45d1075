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

/** What no page could show is asked for anew: from the cache it would break the next page, too. */
export const forgetUnshown = () =>
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
