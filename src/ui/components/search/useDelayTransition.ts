import { useCallback, useEffect, useRef, useTransition } from 'react';

/** Runs the last task after a pause in typing, in a way that further typing may interrupt. */
export function useDelayTransition(delay = 300) {
  const [isPending, startTransition] = useTransition();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const run = useCallback(
    (task: () => void) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => startTransition(task), delay);
    },
    [delay],
  );
  return [isPending, run] as const;
}
