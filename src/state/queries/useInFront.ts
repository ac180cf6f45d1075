import { useEffect, useEffectEvent } from 'react';

import { useAppState } from '@/platform/appState';
import { useAppNavigation } from '@/platform/navigation';

/**
 * Runs whenever the page comes to the front: opened, from beneath another page, or with the app.
 */
export function useInFront(run: () => unknown) {
  const navigation = useAppNavigation();
  const isAppInFront = useAppState() === 'active';
  const come = useEffectEvent(() => void (navigation.isFocused() && run()));
  useEffect(() => navigation.addListener('focus', () => come()), [navigation]);
  useEffect(() => {
    if (isAppInFront) come();
  }, [isAppInFront]);
}
