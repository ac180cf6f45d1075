import type { JobOffer } from '@/records/academy';

const NO_ROOM = /^[0-]*$/;

export const roomOfJob = ({ chat_room_id: id }: Pick<JobOffer, 'chat_room_id'>) =>
  id === undefined || NO_ROOM.test(String(id)) ? undefined : id;

/**
 * closed: the academy looks for nobody any more; offered: it waits for this tutor's answer; talking:
 * the tutor has applied or accepted; open: the tutor may apply.
 */
export type JobStanding = 'closed' | 'offered' | 'talking' | 'open';

export function standingOf(job: JobOffer): JobStanding {
  if (job.offer_state === 'closed') return 'closed';
  if (job.state === '응답대기') return 'offered';
  return job.state === '1:1문의중' && roomOfJob(job) !== undefined ? 'talking' : 'open';
}
