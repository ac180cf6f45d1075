import { useEffectEvent, useLayoutEffect } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { backKey } from '.';

/** Lets the browser's arrow do what the page's own way back does. */
export function useBrowserBack(onBack: () => void, enabled: boolean) {
  const navigation = useAppNavigation();
  const goBack = useEffectEvent(onBack);
  // What can be seen can be left.
  useLayoutEffect(
    () => (enabled ? backKey.replaceBrowserBack(navigation, () => goBack()) : undefined),
    [navigation, enabled],
  );
}
