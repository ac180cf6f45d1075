import {
  hashKey,
  type MutationKey,
  useMutation,
  type UseMutationOptions,
} from '@tanstack/react-query';
import { useCallback, useLayoutEffect } from 'react';

import { usePageIdentity } from '@/platform/navigation';
import { restDuring, useIsRunning, runOnce } from '@/platform/rest/pages';

import { useBusyWhile } from './useBusyWhile';

type Options<Argument> = Omit<
  UseMutationOptions<unknown, Error, Argument>,
  'mutationKey' | 'mutationFn'
> & {
  /** For a switch beside what the page is for: the rest of the page can be used meanwhile. */
  isAside?: boolean;
};

/**
 * A change of server data, one at a time, under the busy overlay. Until it has ended its page takes
 * no touches, nor does another page that writes the same: a text as key stands for the change of
 * the records that the page was opened for, a list names them itself.
 */
export function useSyncMutation<Argument = void>(
  key: MutationKey | string,
  action: (argument: Argument) => Promise<unknown>,
  { isAside = false, ...options }: Options<Argument> = {},
) {
  const page = usePageIdentity();
  const mutationKey = typeof key === 'string' ? [key] : key;
  const name = hashKey(typeof key === 'string' ? [key, page.records] : key);
  const { mutateAsync } = useMutation({ ...options, mutationKey, mutationFn: action });

  const isLoading = useIsRunning(name);
  useBusyWhile(isLoading);
  useLayoutEffect(
    () => (isAside || !page.key ? undefined : restDuring(name, page.key)),
    [name, page.key, isAside],
  );

  /**
   * Ends with the action and gives nothing of it. While an earlier call runs, it waits for that.
   */
  const mutate = useCallback(
    (argument: Argument): Promise<void> => runOnce(name, () => mutateAsync(argument)),
    [name, mutateAsync],
  );

  return { isLoading, mutate };
}
