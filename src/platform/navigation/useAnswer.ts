import { useEffect, useMemo } from 'react';

import { restDuring, runOnce } from '../rest/pages';
import { layMainPageBeneath, navigationRef, useAppNavigation } from './navigation';

/** By then the closed sheet has left the stack, and callers may open the next screen. */
const DELAY = 100;

/** Until then the page beneath rests: what was answered may be sent from there. */
async function answerLater(answer: () => void, delay: number) {
  const page = navigationRef.getCurrentRoute()?.key ?? '';
  const name = `answer to ${page}`;
  const end = restDuring(name, page);
  await runOnce(name, async () => {
    await new Promise((resolve) => setTimeout(resolve, delay));
    answer();
  }).finally(end);
}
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
