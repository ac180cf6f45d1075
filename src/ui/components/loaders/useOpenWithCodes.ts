import { useState } from 'react';

import { useMissingCodes } from '@/state/codes';
import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { NormalToast } from '@/utils/toasts';

import { useOpenLoaded } from './useOpenLoaded';

/**
 * Opens what lists the code tables. In a browser they may come later than the page: a press waits
 * for them.
 */
export function useOpenWithCodes(open: () => void) {
  const missing = useMissingCodes();
  const [isAwaited, setAwaited] = useState(false);
  useBusyWhile(isAwaited && missing?.hasFailed === false);
  const reload = async () => {
    const answer = await missing?.reload();
    if (answer?.isError) NormalToast(API_CALL_NOT_SUCCESS_MESSAGE);
  };
  const press = useOpenLoaded(!missing, missing && { ...missing, reload }, open);
  return () => {
    setAwaited(!!missing);
    press();
  };
}
