import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { backKey } from '.';

/** Lets the browser's arrow do what the page's own way back does. */
export function useBrowserBack(onBack: () => void, enabled: boolean) {
  const navigation = useAppNavigation();
  const goBack = useEffectEvent(onBack);
  useEffect(
    () => (enabled ? backKey.replaceBrowserBack(navigation, () => goBack()) : undefined),
    [navigation, enabled],
  );
}
