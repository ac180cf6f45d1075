import { HeaderShownContext } from '@react-navigation/elements';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/platform/navigation';

import { backKey } from '.';

/** Takes the back key for the screen that asks, while that screen is on top. */
export function useBackKey(onBack: () => void, enabled = true) {
  const navigation = useAppNavigation();
  const hasHeader = useContext(HeaderShownContext);
  const take = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    onBack();
    return true;
  });
  // A header that appears later would be asked before its page, so the page then listens anew.
  useEffect(() => (enabled ? backKey.listen(take) : undefined), [enabled, hasHeader]);
}
