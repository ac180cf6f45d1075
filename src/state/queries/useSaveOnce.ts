import { useRef } from 'react';

import { useSyncMutation } from './useSyncMutation';

const REST = 30_000;

/**
 * A save that a second press must not repeat. It rests for a while once it has succeeded; after a
 * failure it may run again at once.
 */
export function useSaveOnce<Argument = void>(
  key: string,
  save: (argument: Argument) => Promise<boolean>,
) {
  const savedAt = useRef(-Infinity);
  const { mutate } = useSyncMutation<Argument>(key, async (argument) => {
    if (performance.now() - savedAt.current < REST) return;
    if (await save(argument)) savedAt.current = performance.now();
  });
  return mutate;
}
