import { useEffect, useMemo } from 'react';

import { layMainPageBeneath, useAppNavigation } from '@/platform/navigation';

/**
 * Hands over the one answer of a picker and closes it. Callers rely on the order. A press after
 * the one that answered belongs to nobody.
 */
export function useAnswer() {
  const navigation = useAppNavigation();
  useEffect(layMainPageBeneath, []);
  return useMemo(
    () => ({
      answerAndClose(answer: () => void) {
        if (!navigation.isFocused()) return;
        answer();
        navigation.goBack();
      },
      closeAndAnswer(answer: () => void) {
        if (!navigation.isFocused()) return;
        navigation.goBack();
        answer();
      },
    }),
    [navigation],
  );
}
