import type { DateParts } from '@/ui/hooks/dateRange';
import { parseDate, twoDigits } from '@/utils/date';
import { firstFailure } from '@/utils/validation';

export function datePartsOf(date: string | undefined): DateParts {
  const found = parseDate(date);
  return found ? { y: found.getFullYear(), m: found.getMonth() + 1, d: found.getDate() } : {};
}

export const dateOfParts = ({ y, m, d }: DateParts) =>
  y && m && d ? `${y}-${twoDigits(m)}-${twoDigits(d)}` : undefined;

/** The first part that is missing, in the order in which they are asked. */
export const checkDateParts = ({ y, m, d }: DateParts) =>
  firstFailure([y, '년을 선택해주세요.'], [m, '월을 선택해주세요.'], [d, '일을 선택해주세요.']);
