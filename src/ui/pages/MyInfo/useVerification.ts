import type { LoginUser } from '@/records/user';
import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { useTutorAuth } from '@/state/hooks/useTutorAuth';

import { learnerStep, tutorStep, type VerificationStep } from './verification';

/** The member's next step of verification, once the servers have told how things stand. */
export function useVerification(user: LoginUser): VerificationStep | undefined {
  const { tutorAuthenticationListState: checks } = useTutorAuth(user, true);
  const documents = useGetTutoringAuthMyInfo().myTutoringAuthInfo?.listAuthDoc;
  if (!checks) return undefined;
  if (user.userRole !== 'tutor') return learnerStep(user.userRole, checks);
  return documents && tutorStep(checks, documents);
}
