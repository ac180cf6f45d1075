import { useEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

/** Gives a page without a header one after `delay`, with its cross, for as long as there is a delay. */
export function useWayOut(delay: number | undefined) {
  const navigation = useAppNavigation();
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(() => navigation.setOptions({ headerShown: true }), delay);
    return () => {
      clearTimeout(timer);
      navigation.setOptions({ headerShown: false });
    };
  }, [delay, navigation]);
}
