import { useEffect, useMemo } from 'react';

import { pause } from '../pause';
import { restWhile } from '../rest/pages';
import { layMainPageBeneath, navigationRef, useAppNavigation } from './navigation';

/** By then the closed sheet has left the stack, and callers may open the next screen. */
const DELAY = 100;

/** Until then the page beneath rests: what was answered may be sent from there. */
const answerLater = (answer: () => void, delay: number) =>
  restWhile(navigationRef.getCurrentRoute()?.key ?? '', async () => {
    await pause(delay);
    answer();
  });

/**
 * Hands over the one answer of a picker or a sheet and closes it. Callers rely on the order. A
 * press after the one that answered belongs to nobody.
 */
export function useAnswer() {
  const navigation = useAppNavigation();
  useEffect(layMainPageBeneath, []);
  return useMemo(() => {
    const once = (run: () => void) => {
      if (navigation.isFocused()) run();
    };
    return {
      answerAndClose: (answer: () => void) => once(() => navigation.answerAndClose(answer)),
      closeAndAnswer: (answer: () => void) =>
        once(() => {
          navigation.goBack();
          answer();
        }),
      closeAndAnswerLater: (answer?: () => void, delay = DELAY) =>
        once(() => {
          navigation.goBack();
          if (answer) void answerLater(answer, delay);
        }),
    };
  }, [navigation]);
}
