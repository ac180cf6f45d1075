import { hashKey, type InfiniteData, type QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { afterUnclearWrites } from '@/services/serverApi';
import { pause } from '@/platform/pause';

import { queryClient } from '../queryClient';
import { loadAfterNews } from './loadAfterNews';

/** How long the caller of such a write waits for the truth. */
const PATIENCE = 5000;

interface ShownLoad {
  queryKey: QueryKey;
  reload: () => unknown;
  isInFront: () => boolean;
  canChange: boolean;
}
const shown = new Set<ShownLoad>();
const reloadInFront = (isDue: (load: ShownLoad) => boolean) =>
  Promise.all(
    [...shown]
      .filter((load) => load.isInFront() && isDue(load))
      .map(({ reload, queryKey }) => loadAfterNews(reload, queryKey)),
  );

/** Since when what was loaded may have changed without a word. */
let doubtfulAt = -Infinity;
/** When the app came back: others may have acted, or the member on another device. */
let awakeAt = -Infinity;

/** Something may have changed, and nobody tells the pages what: they load again what they show. */
export function loadShownAnew() {
  doubtfulAt = Date.now();
  return reloadInFront(isInDoubt);
}

afterUnclearWrites(() => Promise.race([loadShownAnew(), pause(PATIENCE)]));

let wasAway = false;
AppState.addEventListener('change', (state) => {
  if (state === 'active' && wasAway) {
    awakeAt = Date.now();
    void reloadInFront(isInDoubt);
  }
  wasAway = state === 'background' || (wasAway && state !== 'active');
});

/** Each page of a list costs a request: who has read on in one reads on after a look elsewhere. */
const isLongList = (data: unknown) =>
  ((data as Partial<InfiniteData<unknown>> | undefined)?.pages?.length ?? 0) > 1;

function isInDoubt({ queryKey, canChange }: ShownLoad): boolean {
  const { data, dataUpdatedAt = 0, errorUpdatedAt = 0 } = queryClient.getQueryState(queryKey) ?? {};
  const since = isLongList(data) ? doubtfulAt : Math.max(doubtfulAt, awakeAt);
  return canChange && dataUpdatedAt <= since && dataUpdatedAt + errorUpdatedAt > 0;
}

function isMissing({ queryKey }: ShownLoad): boolean {
  const { data, status } = queryClient.getQueryState(queryKey) ?? {};
  return data === undefined && status === 'error';
}

/**
 * What failed on the page in front mostly failed for one cause: who asks for a part wants it all.
 */
export const reloadMissing = () => reloadInFront(isMissing);

/**
 * After a write without a clear success, and after a time in the background, only the server knows
 * what it has: a lost answer, or what others did meanwhile. The page in front loads again what it
 * shows, before the caller of the write goes on; the pages beneath do when they come back to the
 * front.
 */
export function useTruth(queryKey: QueryKey, reload: () => unknown, canChange: boolean) {
  const navigation = useAppNavigation();
  const hash = hashKey(queryKey);
  useEffect(() => {
    const load = { queryKey, reload, canChange, isInFront: () => navigation.isFocused() };
    shown.add(load);
    const stop = navigation.addListener('focus', () => void (isInDoubt(load) && reload()));
    return () => {
      shown.delete(load);
      stop();
    };
    // A key made anew with the same elements is the same key.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [navigation, hash, reload, canChange]);
}
