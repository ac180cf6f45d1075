import type { MembershipBenefitListItem } from '@/records/membership';
import { parseDate } from '@/utils/date';

type Period = Pick<MembershipBenefitListItem, 'startedAt' | 'finishedAt'>;

/** Whether an event has begun and is not over; without an end it goes on. */
export function isRunning({ startedAt, finishedAt }: Period, now: Date): boolean {
  const [begin, end] = [parseDate(startedAt), parseDate(finishedAt)];
  return (!begin || begin <= now) && (!end || now <= end);
}
