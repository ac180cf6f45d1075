import { hashKey, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { untilIdle } from '@/platform/pause';

/**
 * Stops the loads of a key, and of every longer key that begins with it, when the screen goes away
 * or turns to another key, unless another screen waits for them, too. What was loaded before stays.
 */
export function useCancelOnLeave(queryKey: QueryKey, message: string) {
  const queryClient = useQueryClient();
  const hash = hashKey(queryKey);

  useEffect(
    () => () => {
      const cancel = () => {
        console.log(message, queryKey);
        void queryClient.cancelQueries({
          queryKey,
          predicate: (query) => query.getObserversCount() === 0,
        });
      };
      // The next screen shows first.
      void untilIdle().then(cancel);
    },
    // A key made anew with the same elements is the same key.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [hash, message, queryClient],
  );
}
