import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { Missing } from '@/state/queries/useSyncQuery';

/**
 * Opens a list that a server fills. Where it is not there yet, a press waits for it, and loads it
 * where that has failed, or fails now.
 */
export function useOpenLoaded(isLoaded: boolean, missing: Missing | undefined, open: () => void) {
  const navigation = useAppNavigation();
  const awaited = useRef<'load' | 'reload'>(undefined);
  const reload = () => {
    awaited.current = 'reload';
    missing?.reload();
  };
  const endWait = useEffectEvent(() => {
    if (awaited.current === 'load' && !isLoaded) return reload();
    if (awaited.current && isLoaded && navigation.isFocused()) open();
    awaited.current = undefined;
  });
  const hasEnded = isLoaded || missing?.hasFailed;
  useEffect(() => {
    if (hasEnded) endWait();
  }, [hasEnded]);
  return () => {
    if (isLoaded) return open();
    if (hasEnded) return reload();
    awaited.current ??= 'load';
  };
}
