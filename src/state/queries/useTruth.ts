import { hashKey, type QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { afterUnclearWrites } from '@/services/serverApi';
import { pause } from '@/platform/pause';

import { queryClient } from '../queryClient';

/** How long the caller of such a write waits for the truth. */
const PATIENCE = 5000;
/** Whoever comes back sooner has just looked at a sheet or a dialog. */
const A_WHILE = 5000;

/** When the last write ended without a clear success. */
let doubtfulAt = -Infinity;
const shown = new Set<() => unknown>();

afterUnclearWrites(() => {
  doubtfulAt = Date.now();
  return Promise.race([Promise.all([...shown].map((learn) => learn())), pause(PATIENCE)]);
});

function isOlderThan(time: number, queryKey: QueryKey): boolean {
  const { dataUpdatedAt = 0, errorUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
  return dataUpdatedAt <= time && dataUpdatedAt + errorUpdatedAt > 0;
}

interface Options {
  isWanted: boolean;
  /** Others change it, too: a page that was left for a while asks how it is by now. */
  isShared?: boolean;
}

/**
 * After a write without a clear success only the server knows what it has: a lost answer, or what
 * others did meanwhile. The page in front loads again what it shows, before the caller of the write
 * goes on; the pages beneath do when they come back to the front.
 */
export function useTruth(
  queryKey: QueryKey,
  reload: () => unknown,
  { isWanted, isShared = false }: Options,
) {
  const navigation = useAppNavigation();
  const hash = hashKey(queryKey);
  useEffect(() => {
    if (!isWanted) return;
    let leftAt = Infinity;
    const learn = () => navigation.isFocused() && isOlderThan(doubtfulAt, queryKey) && reload();
    shown.add(learn);
    const stops = [
      navigation.addListener('blur', () => (leftAt = Date.now())),
      navigation.addListener('focus', () => {
        const wasLong = isShared && Date.now() - leftAt > A_WHILE;
        if (isOlderThan(wasLong ? Math.max(leftAt, doubtfulAt) : doubtfulAt, queryKey)) reload();
      }),
    ];
    return () => {
      shown.delete(learn);
      stops.forEach((stop) => stop());
    };
    // A key made anew with the same elements is the same key.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [navigation, hash, reload, isWanted, isShared]);
}
