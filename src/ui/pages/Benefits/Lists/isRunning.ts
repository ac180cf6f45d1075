import type { MembershipBenefitListItem } from '@/records/membership';
import { addDays, formatWith, parseDate } from '@/utils/date';

type Period = Pick<MembershipBenefitListItem, 'startedAt' | 'finishedAt'>;

/**
 * Whether an event has begun and is not over; without an end it goes on. One that ends on a day, or
 * at its midnight, runs on that day, too.
 */
export function isRunning({ startedAt, finishedAt }: Period, now: Date): boolean {
  const [begin, told] = [parseDate(startedAt), parseDate(finishedAt)];
  const end = told && formatWith(told, 'HH:mm:ss') === '00:00:00' ? addDays(told, 1) : told;
  return (!begin || begin <= now) && (!end || now <= end);
}
