/*
 * Two independent effects read the main page's params, and each checks the focus again at the last
 * moment, just before it opens anything.
 */
import { useEffect } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';

/** Welcomes a new member once the main page stands, unless they have opened something by then. */
export function useSignupSheet({ userRole }: LoginUser) {
  const navigation = useAppNavigation();
  const { isSignup, signupWithoutLessonRequest } = useScreenParams<'MainPage'>();
  useEffect(() => {
    if (!signupWithoutLessonRequest) return;
    // The sheets are loaded only when needed, and the member may have moved on while that load
    // ran.
    void import('@/ui/components/sheets/confirmOpeners').then(
      (sheets) => navigation.isFocused() && sheets.OpenWelcomeNotNeededLessonRequest(navigation),
    );
  }, [navigation, signupWithoutLessonRequest]);
  useEffect(() => {
    if (!isSignup || !userRole) return;
    const sheet =
      userRole === 'tutor' ? 'SignupCompleteTutorModal' : 'SignupCompleteTuteeParentsModal';
    const timer = setTimeout(() => navigation.isFocused() && navigation.navigate(sheet), 500);
    // Drops a pending sheet when the page goes away or the role changes within the half second.
    return () => clearTimeout(timer);
  }, [isSignup, navigation, userRole]);
}
