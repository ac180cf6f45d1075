import type { AppNavigation } from '@/platform/navigation';
import type { LoginAccount } from '@/records/account';
import { GetUserRole } from '@/utils/labels';

/** An account with an introduction counts as a tutor's, whatever role it says. */
export function roleText({ tutors, userRole }: LoginAccount): string {
  if (tutors?.length) return '선생님';
  return (userRole !== 'tutor' && GetUserRole(userRole)) || '유형';
}

export function isVerified({ userRole, isAuth, tutors }: LoginAccount): boolean {
  const isUniversityVerified = tutors?.[0]?.univAuthStatus === 'accept';
  return isAuth === true && (userRole !== 'tutor' || isUniversityVerified);
}

/** Shows what others see of the account; false when it has no profile yet. */
export function openProfile(navigation: AppNavigation, account: LoginAccount): boolean {
  const { id, nickname, userRole, tutors, requests } = account;
  if (tutors?.length) {
    const tutorId = tutors[0].id;
    if (tutorId) {
      const lessonTutor = { id: tutorId, user: { nickname } };
      navigation.navigate('LessonTutorDetailModal', { lessonTutor });
    }
    return true;
  }
  const request = userRole === 'tutee' || userRole === 'parent' ? requests?.[0] : undefined;
  if (!request?.id) return false;
  const lessonRequest = { ...request, user: { id, nickname } };
  navigation.navigate('LessonRequestDetailModal', { lessonRequest });
  return true;
}
