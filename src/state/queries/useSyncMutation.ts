import { hashKey, type MutationKey, useMutation } from '@tanstack/react-query';
import { createRef, useCallback, useLayoutEffect, useMemo, useRef } from 'react';

import { usePageIdentity } from '@/platform/navigation';
import { restDuring, useIsRunning, runOnce } from '@/platform/rest/pages';

import { isMemberOnTheWay, useMemberOnTheWay } from '../session/useMemberOnTheWay';
import { useBusyWhile } from './useBusyWhile';

interface Options {
  /** For a switch beside what the page is for: the rest of the page can be used meanwhile. */
  isAside?: boolean;
}

/**
 * A change of server data, one at a time, under the busy overlay. Until it has ended its page takes
 * no touches, nor does another page that writes the same: a text as key stands for the change of
 * the records that the page was opened for, a list names them itself. A row has to: lists show other
 * records in it, also while a question about the first is open.
 */
export function useSyncMutation<Argument = void>(
  key: MutationKey | string,
  action: (argument: Argument) => Promise<unknown>,
  { isAside = false }: Options = {},
) {
  const page = usePageIdentity();
  const mutationKey = typeof key === 'string' ? [key] : key;
  const name = hashKey(typeof key === 'string' ? [key, page.records] : key);
  const { mutateAsync } = useMutation({
    mutationKey,
    mutationFn: async (run: () => Promise<unknown> | undefined) => run(),
  });

  const isLoading = useIsRunning(name);
  useBusyWhile(isLoading);
  useLayoutEffect(
    () => (isAside || !page.key ? undefined : restDuring(name, page.key)),
    [name, page.key, isAside],
  );

  const memberOnTheWay = useMemberOnTheWay();
  /** What bears the name. It may hold the member's id: one from before that was known is no other. */
  const named = useMemo(
    () => ({ name, action: createRef<typeof action>(), isEarly: isMemberOnTheWay() }),
    [name],
  );
  const latest = useRef(named);
  useLayoutEffect(() => {
    named.action.current = action;
    latest.current = named;
  });

  /**
   * Ends with the action and gives nothing of it. While an earlier call runs, it waits for that. The
   * first press on a page may come before the member's record: the action runs once that is there.
   */
  const mutate = useCallback(
    (argument: Argument): Promise<void> => {
      const run = (one: typeof named) => mutateAsync(() => one.action.current?.(argument));
      return runOnce(named.name, async () => {
        const member = memberOnTheWay();
        if (member) await member;
        const now = named.isEarly ? latest.current : named;
        return now === named ? run(now) : runOnce(now.name, () => run(now));
      });
    },
    [named, mutateAsync, memberOnTheWay],
  );

  return { isLoading, mutate };
}
