import { useCallback, useLayoutEffect, useRef } from 'react';

/** The same function on every draw, which does what the latest one does. */
export function useLatest<Arguments extends unknown[]>(run: (...values: Arguments) => void) {
  const latest = useRef(run);
  useLayoutEffect(() => {
    latest.current = run;
  });
  return useCallback((...values: Arguments) => latest.current(...values), []);
}
