import { type MutationKey, useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';

import { useBusyWhile } from './useBusyWhile';

type Options<Argument> = Omit<
  UseMutationOptions<unknown, Error, Argument>,
  'mutationKey' | 'mutationFn'
>;

/** A change of server data, one at a time, under the busy overlay. */
export function useSyncMutation<Argument = void>(
  key: MutationKey | string,
  action: (argument: Argument) => Promise<unknown>,
  options?: Options<Argument>,
) {
  const { mutateAsync, isPending: isLoading } = useMutation({
    ...options,
    mutationKey: typeof key === 'string' ? [key] : key,
    mutationFn: action,
  });

  useBusyWhile(isLoading);

  const isRunning = useRef(false);
  /** Ends with the action and gives nothing of it; does nothing while an earlier call runs. */
  const mutate = useCallback(
    async (argument: Argument): Promise<void> => {
      if (isRunning.current) return;
      isRunning.current = true;
      try {
        await mutateAsync(argument);
      } finally {
        isRunning.current = false;
      }
    },
    [mutateAsync],
  );

  return { isLoading, mutate };
}
