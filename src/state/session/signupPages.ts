import type { RouteName } from '@/platform/navigation';

/** The way to a new account, which most people go without a session. */
export const signupPages: readonly RouteName[] = [
  'LoginByPhonePage',
  'ChangeAccountPage',
  'ConsentForSignupPage',
  'SelectSignupAccountTypePage',
  'SignupTuteeParentsPage',
  'SignupTutorPage',
];
