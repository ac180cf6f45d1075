import { useEffectEvent, useLayoutEffect } from 'react';

import { askBeforeLeaving } from './leaving';
import { useAppNavigation } from './navigation';

/**
 * Asks before the page closes, whichever way that happens: `ask` says whether it has, and who leaves
 * all the same goes on by `goOn`.
 */
export function useQuestionBeforeLeaving(ask: (goOn: () => void) => boolean) {
  const navigation = useAppNavigation();
  const hasAsked = useEffectEvent(ask);
  useLayoutEffect(() => {
    navigation.setOptions({ onGoBack: () => !hasAsked(navigation.goBack) });
    return askBeforeLeaving(navigation.key ?? '', (goOn) => hasAsked(goOn));
  }, [navigation]);
}
