import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { Missing } from '@/state/queries/useSyncQuery';

/** What was pressed last: of all that is awaited only this opens. */
let lastPressed: object | undefined;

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
    const step = lastPressed === awaited ? awaited.current : undefined;
    awaited.current = undefined;
    if (step === 'load' && !isLoaded) return reload();
    if (step && isLoaded && navigation.isFocused()) open();
  });
  const hasEnded = isLoaded || missing?.hasFailed;
  useEffect(() => {
    if (hasEnded) endWait();
  }, [hasEnded]);
  return () => {
    lastPressed = awaited;
    if (isLoaded) return open();
    if (hasEnded) return reload();
    awaited.current ??= 'load';
  };
}
