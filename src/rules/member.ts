import type { LoginUser } from '@/records/user';
import type { AuthenticationItem, AuthenticationType } from '@/records/verification';

import { isOpen } from './request';

const isIntroductionVerified = (user: LoginUser | undefined) =>
  user?.tutors?.[0]?.authAtOnce === true;

/** A tutor who may write to students and parents. */
export const isFullyVerified = (user: LoginUser | undefined) =>
  !!user?.isAuth && isIntroductionVerified(user);

/** The same, told from the checks themselves: the session hears of a new one only later. */
export function areChecksAccepted(checks: readonly AuthenticationItem[]): boolean {
  const isAccepted = (wanted: AuthenticationType) =>
    checks.find(({ type }) => type === wanted)?.state === 'accept';
  return isAccepted('auth_self') && isAccepted('auth_academic');
}

/** Tutors see each other once verified, students and parents while they look for a tutor. */
export const canSeeTutors = (
  user: LoginUser | undefined,
  requests: readonly Parameters<typeof isOpen>[0][] | undefined,
): boolean =>
  user?.userRole === 'tutor' ? isIntroductionVerified(user) : !!requests?.some(isOpen);
