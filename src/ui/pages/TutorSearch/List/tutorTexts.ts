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
