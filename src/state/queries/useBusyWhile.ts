import { useEffect } from 'react';

import { AppLoading } from '@/platform/busy';

/** Shows the busy overlay while the screen waits, and no longer than the screen is there. */
export function useBusyWhile(isWaiting: boolean) {
  useEffect(() => (isWaiting ? AppLoading.hold() : undefined), [isWaiting]);
}
