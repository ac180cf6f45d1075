import { startTransition, useEffect, useState } from 'react';

/**
 * False for the first drawing of a page, so that the press that opened it shows before its lists.
 */
export function useHasOpened() {
  const [hasOpened, setOpened] = useState(false);
  useEffect(() => startTransition(() => setOpened(true)), []);
  return hasOpened;
}
