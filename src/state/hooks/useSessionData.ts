import type { QueryKey } from '@tanstack/react-query';
import { useAtom } from 'jotai';
import { useEffect } from 'react';

import type { LoginUser } from '@/records/user';

import { LoginUserIDState } from '../atoms/session';
import { type Missing, useSyncQuery } from '../queries/useSyncQuery';
import type { RecordsAtom } from '../records';
import { store } from '../store';

interface SessionData<Value> {
  key: QueryKey | string;
  atom: RecordsAtom<Value | undefined>;
  user: LoginUser | undefined;
  /** Loads also when the atom holds a value already. */
  force?: boolean;
  /** False: only `refetch` loads. */
  isWanted?: boolean;
  /** Gives nothing when the server refuses. */
  load: (user: LoginUser, signal: AbortSignal) => Promise<Value | undefined>;
  /** Takes what came; without it the atom holds it as it is. */
  keep?: (value: Value, askedAt: number) => void;
}

/**
 * Data of the signed-in member in an atom that all screens share. Only a load that brought
 * something writes the atom, so that local changes last until then and a failure loses nothing.
 */
export function useSessionData<Value extends NonNullable<unknown>>({
  key,
  atom,
  user,
  force,
  isWanted = true,
  load,
  keep = (value, askedAt) => store.set(atom, value, askedAt),
}: SessionData<Value>) {
  const [value, setValue] = useAtom(atom, { store });

  const query = useSyncQuery<Value>(
    key,
    async ({ signal }) => {
      if (!user) return undefined;
      const owner = store.get(LoginUserIDState);
      const askedAt = performance.now();
      const loaded = await load(user, signal);
      const isLate = signal.aborted || store.get(LoginUserIDState) !== owner;
      if (loaded !== undefined && !isLate) keep(loaded, askedAt);
      return loaded;
    },
    { enabled: false },
  );

  const { refetch } = query;
  // A member who changes sides has other data, too.
  const { id: userId, userRole } = user ?? {};
  useEffect(() => {
    if (userId === undefined || !isWanted) return;
    if (force || store.get(atom) === undefined) void refetch();
  }, [userId, userRole, isWanted, force, atom, refetch]);

  const notKept: Missing = { hasFailed: false, reload: refetch };
  const missing = value === undefined ? (query.missing ?? notKept) : undefined;
  return { ...query, value, setValue, missing, missingAnswer: query.missing };
}
