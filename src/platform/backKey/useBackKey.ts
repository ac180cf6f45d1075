import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { backKey } from '.';

/** Takes the back key for the screen that asks, while that screen is on top. */
export function useBackKey(onBack: () => void, enabled = true) {
  const navigation = useAppNavigation();
  const take = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    onBack();
    return true;
  });
  useEffect(() => (enabled ? backKey.listen(take) : undefined), [enabled]);
}
