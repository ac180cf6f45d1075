/*
 * Loads the checks a member has passed or still has to pass, and derives from them whether all are
 * accepted. The list goes to an atom shared by all screens, whereas the verdict comes from this
 * query's own answer. So the list can be there while `isAllAuth` is still undefined.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import type { LoginUser } from '@/records/user';
import type { AuthenticationItem } from '@/records/verification';
import { areChecksAccepted } from '@/rules/member';
import { UserApiService } from '@/services/UserApiService';

import { TutorAuthenticationState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { store } from '../store';

/** `tempIsAllAuth` is what this screen heard first, `isAllAuth` the latest. */
export function useTutorAuth(user: LoginUser | undefined, fetchAtOnce?: boolean) {
  const { id, userRole } = user ?? {};
  const list = useAtomValue(TutorAuthenticationState, { store });
  const { data, missing, refetch } = useSyncQuery<AuthenticationItem[]>(
    ['user/auth', id, userRole],
    async ({ signal }) => {
      // `refetchAuth` can be called while `enabled` is false, so the ids are checked here as well.
      if (id === undefined || !userRole) return;
      const result = await UserApiService.GetAutheticate({ userId: id, userRole }, signal);
      if (result.systemMessage && !result.isSuccess) console.error(result.systemMessage);
      // The atom is written only with a real list that is still wanted; otherwise it keeps the
      // former one.
      if (!result.isSuccess || !Array.isArray(result.list) || signal.aborted) return;
      store.set(TutorAuthenticationState, result.list);
      return result.list;
    },
    { enabled: !!fetchAtOnce && id !== undefined && !!userRole },
  );

  const isAllAuth = data ? areChecksAccepted(data) : undefined;
  const [tempIsAllAuth, setTempIsAllAuth] = useState(isAllAuth);
  // Set during the render and only once, as the value is no longer undefined afterwards. If the
  // first answer gives false and a later one true, this stays false while `isAllAuth` turns true.
  if (tempIsAllAuth === undefined && isAllAuth !== undefined) setTempIsAllAuth(isAllAuth);

  return {
    tutorAuthenticationListState: list,
    missing: list ? undefined : missing,
    refetchAuth: refetch,
    isAllAuth,
    tempIsAllAuth,
  };
}
