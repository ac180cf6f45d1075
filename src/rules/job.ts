import type { JobOffer } from '@/records/academy';
import type { Member } from '@/records/member';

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

/** The academy as somebody whom the tutor can block. */
export const academyOfJob = ({ velmoacademy }: JobOffer): Member | undefined =>
  velmoacademy?.academy_id === undefined
    ? undefined
    : { id: velmoacademy.academy_id, nickname: velmoacademy.name };
