import { useContext, useEffect } from 'react';

import { AppLoading, IsLookedAt } from '@/platform/busy';

/** Shows the busy overlay while the screen waits, and no longer than it is looked at. */
export function useBusyWhile(isWaiting: boolean) {
  const isShown = useContext(IsLookedAt) && isWaiting;
  useEffect(() => (isShown ? AppLoading.hold() : undefined), [isShown]);
}
