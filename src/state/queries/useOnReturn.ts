import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/platform/navigation';

/** Runs each time the page comes back to the front. */
export function useOnReturn(run: () => void) {
  const navigation = useAppNavigation();
  const runLatest = useEffectEvent(run);
  useEffect(() => {
    // After a reload of the browser the page may begin beneath another one.
    let wasLeft = !navigation.isFocused();
    const stops = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => {
        if (wasLeft) runLatest();
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation]);
}
