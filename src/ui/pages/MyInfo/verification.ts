/*
 * Works out the next step of verification from records passed in, without fetching anything.
 * Tutors need both accepted checks and papers, learners only checks, and both functions return the
 * same shape, so a caller can show either alike.
 */
import type { TutoringAuthDoc } from '@/records/tutor';
import type { UserRole } from '@/records/user';
import type { AuthenticationItem, AuthenticationType } from '@/records/verification';
import { hasAllDocuments } from '@/rules/businessDocuments';
import { areChecksAccepted } from '@/rules/member';
import { authenticationTab } from '@/utils/tabs';

/** What is left to do about papers and checks; `tab` is where it is done. */
export interface VerificationStep {
  text: string;
  isDone: boolean;
  tab: number;
}

/** Of a tutor. */
export function tutorStep(
  checks: readonly AuthenticationItem[],
  documents: readonly TutoringAuthDoc[],
): VerificationStep {
  const hasDocuments = hasAllDocuments(documents);
  const isVerified = areChecksAccepted(checks);
  // The text stays the same when all is done, so callers must look at isDone. Checks come before
  // papers: with both missing, tab points to the checks, and only accepted checks without papers
  // lead to the documents.
  return {
    text: '인증을 진행해주세요',
    isDone: isVerified && hasDocuments,
    tab: isVerified && !hasDocuments ? authenticationTab.documents : authenticationTab.checks,
  };
}

/** Of a student or parent. */
export function learnerStep(
  userRole: UserRole | undefined,
  checks: readonly AuthenticationItem[],
): VerificationStep {
  // A check that isn't in the list counts as missing, just like one in a state other than
  // 'accept'.
  const isMissing = (wanted: AuthenticationType) =>
    checks.find(({ type }) => type === wanted)?.state !== 'accept';
  const step = (text: string, isDone = false) => ({ text, isDone, tab: authenticationTab.checks });
  if (isMissing('auth_self')) return step('본인 인증을 진행해주세요.');
  // Reached only once the parent's own check is accepted. Other roles, and an undefined one, skip
  // the child.
  if (userRole === 'parent' && isMissing('auth_child')) return step('자녀 인증을 진행해주세요.');
  return step('인증 완료', true);
}
