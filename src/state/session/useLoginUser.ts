import { useAtomValue } from 'jotai';
import { useEffect } from 'react';

import { LoginUserIDState, LoginUserState } from '../atoms/session';
import { useBusyWhile } from '../queries/useBusyWhile';
import { store } from '../store';
import { logout } from './logout';
import {
  hasJustLoadedUser,
  IsLoadingUserState,
  loadUser,
  restoreSession,
  saveUser,
  UserFailureState,
} from './session';

export interface LoginUserOptions {
  /** Loads the user each time the screen shows, also when it was loaded before. */
  needFetch?: boolean;
  /** Sends a visitor who is not signed in to the login page. */
  required?: boolean;
}

/** The signed-in member. Without options the screen requires one; an option left out is false. */
export function useLoginUser({ needFetch, required }: LoginUserOptions = { required: true }) {
  const id = useAtomValue(LoginUserIDState);
  const user = useAtomValue(LoginUserState);
  const isFetching = useAtomValue(IsLoadingUserState);
  const isUnavailable = !!useAtomValue(UserFailureState);
  const isLoading = isFetching && !user;
  const isMissing = id !== undefined && !user;

  useEffect(() => {
    if (store.get(LoginUserIDState) === undefined) void restoreSession(required);
    // The device is asked once, when the screen first shows.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useEffect(() => {
    if (needFetch && !hasJustLoadedUser()) void loadUser();
  }, [id, needFetch]);

  // After a failure the page that tells of it asks again.
  useEffect(() => {
    // The user may have come since this was drawn.
    if (isMissing && !store.get(LoginUserState) && !store.get(UserFailureState)) {
      void loadUser();
    }
  }, [id, isMissing]);

  useBusyWhile(isLoading && !isUnavailable);

  const isTutee = user?.userRole === 'tutee';
  const isParent = user?.userRole === 'parent';
  return {
    user,
    isLoading,
    isFetching,
    isTutor: user?.userRole === 'tutor',
    isTutee,
    isParent,
    isTuteeParent: isTutee || isParent,
    isAcademy: false,
    isStdRuleAgree: user?.isAgreeStandardRule,
    hasEscrowRequest: user?.hasEscrowRequest,
    refetch: loadUser,
    save: saveUser,
    logout,
  };
}
