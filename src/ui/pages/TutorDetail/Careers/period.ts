import type { LessonCareer } from '@/records/tutor';
import { twoDigits } from '@/utils/date';

function monthText(year?: number, month?: number) {
  if (!year) return '미지정';
  return month ? `${twoDigits(year % 100)}.${twoDigits(month)}` : `${year}년`;
}

/** From when to when, and how many months that is where both are known. */
export function periodText(career: LessonCareer): string {
  const { startYear, startMonth, endYear, endMonth } = career;
  const end = endYear === 0 ? '진행중' : monthText(endYear, endMonth);
  const period = `${monthText(startYear, startMonth)} ~ ${end}`;
  if (!startYear || !startMonth || !endYear || !endMonth) return period;
  const months = (endYear - startYear) * 12 + endMonth - startMonth + 1;
  return `${period} (${months}개월)`;
}
