import { useCallback } from 'react';

import { useAppNavigation } from '@/platform/navigation';

/** Callers may open the next screen in their callback: by then the sheet has left the stack. */
const DELAY = 100;

/**
 * Closes the sheet and hands over its one answer a moment later. The press after the one that
 * closed the sheet belongs to nobody.
 */
export function useSheetAnswer() {
  const navigation = useAppNavigation();
  return useCallback(
    (answer?: () => void) => {
      if (!navigation.isFocused()) return;
      navigation.goBack();
      if (answer) setTimeout(answer, DELAY);
    },
    [navigation],
  );
}
