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

  const running = useRef<Promise<void>>(undefined);
  /** Ends with the action and gives nothing of it. While an earlier call runs, it waits for that. */
  const mutate = useCallback(
    (argument: Argument): Promise<void> => {
      const run = async () => {
        try {
          await mutateAsync(argument);
        } finally {
          running.current = undefined;
        }
      };
      return (running.current ??= run());
    },
    [mutateAsync],
  );

  return { isLoading, mutate };
}
