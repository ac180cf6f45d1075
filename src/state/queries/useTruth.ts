import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { afterUnclearWrites } from '@/services/serverApi';
import { pause } from '@/platform/pause';

import { queryClient } from '../queryClient';

/** How long the caller of such a write waits for the truth. */
const PATIENCE = 5000;

/** When the last write ended without a clear success. */
let doubtfulAt = -Infinity;
const shown = new Set<() => unknown>();

afterUnclearWrites(() => {
  doubtfulAt = Date.now();
  return Promise.race([Promise.all([...shown].map((learn) => learn())), pause(PATIENCE)]);
});

function isInDoubt(queryKey: QueryKey): boolean {
  const { dataUpdatedAt = 0, errorUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
  return dataUpdatedAt <= doubtfulAt && dataUpdatedAt + errorUpdatedAt > 0;
}

/**
 * After a write without a clear success only the server knows what it has: a lost answer, or what
 * others did meanwhile. The page in front loads again what it shows, before the caller of the write
 * goes on; the pages beneath do when they come back to the front.
 */
export function useTruth(queryKey: QueryKey, reload: () => unknown, isWanted: boolean) {
  const navigation = useAppNavigation();
  const hash = hashKey(queryKey);
  useEffect(() => {
    if (!isWanted) return;
    const learn = () => navigation.isFocused() && isInDoubt(queryKey) && reload();
    shown.add(learn);
    const stop = navigation.addListener('focus', learn);
    return () => {
      shown.delete(learn);
      stop();
    };
    // A key made anew with the same elements is the same key.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [navigation, hash, reload, isWanted]);
}
