import type { LessonTutor } from '@/records/tutor';

/** The university, the department, the year of entry and the gender. */
export function studiesLine({ univInfo, univGrade, user }: LessonTutor): string {
  return [
    univInfo?.shortName || univInfo?.name || '',
    univInfo?.campus?.department?.name ?? '',
    univGrade?.name ?? '',
    user?.gender === 'M' ? '남자' : '여자',
  ].join(' ');
}

export const isVerified = ({ user, univAuthStatus }: LessonTutor) =>
  !!user?.isAuth && univAuthStatus === 'accept';

export const givesCashReceipts = ({ listAuthDoc }: LessonTutor) =>
  !!listAuthDoc?.some(
    ({ docType, state }) => docType === 'BUSINESS_LICENSE' && state === 'approved',
  );
