import { useEffectEvent, useLayoutEffect } from 'react';

import { askBeforeLeaving } from './leaving';
import { useAppNavigation } from './navigation';

/**
 * Asks before the page closes, whichever way that happens: `ask` says whether it has, and who leaves
 * all the same goes on by `goOn`. `byKey`: not by the header, but by the phone or the browser.
 */
export function useQuestionBeforeLeaving(ask: (goOn: () => void, byKey: boolean) => boolean) {
  const navigation = useAppNavigation();
  const hasAsked = useEffectEvent(ask);
  useLayoutEffect(() => {
    navigation.setOptions({ onGoBack: (byKey: boolean) => !hasAsked(navigation.goBack, byKey) });
    return askBeforeLeaving(navigation.key ?? '', (goOn) => hasAsked(goOn, false));
  }, [navigation]);
}
