import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';

/** Welcomes a new member once the main page stands. */
export function useSignupSheet({ userRole }: LoginUser) {
  const navigation = useAppNavigation();
  const { isSignup } = useScreenParams<'MainPage'>();
  useEffect(() => {
    if (!isSignup || !userRole) return;
    const sheet =
      userRole === 'tutor' ? 'SignupCompleteTutorModal' : 'SignupCompleteTuteeParentsModal';
    const timer = setTimeout(() => navigation.navigate(sheet), 500);
    return () => clearTimeout(timer);
  }, [isSignup, navigation, userRole]);
}
