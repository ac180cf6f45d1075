import {
  hashKey,
  type MutationKey,
  useMutation,
  type UseMutationOptions,
} from '@tanstack/react-query';
import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';

import { usePageIdentity } from '@/platform/navigation';
import { restDuring, useIsRunning, runOnce } from '@/platform/rest/pages';

import { useMemberOnTheWay } from '../session/useMemberOnTheWay';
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

  const memberOnTheWay = useMemberOnTheWay();
  const lastName = useRef(name);
  useEffect(() => void (lastName.current = name), [name]);

  /**
   * Ends with the action and gives nothing of it. While an earlier call runs, it waits for that. The
   * first press on a page may come before the member's record: the action runs once that is there.
   */
  const mutate = useCallback(
    (argument: Argument): Promise<void> => {
      const run = () => mutateAsync(argument);
      return runOnce(name, async () => {
        const member = memberOnTheWay();
        if (!member) return run();
        await member;
        // The name may hold the member's id.
        return lastName.current === name ? run() : runOnce(lastName.current, run);
      });
    },
    [name, mutateAsync, memberOnTheWay],
  );

  return { isLoading, mutate };
}
