import type { JobOffer } from '@/records/academy';
import type { Member } from '@/records/member';

/** The academy as somebody whom the tutor can block. */
export const academyOfJob = ({ velmoacademy }: JobOffer): Member | undefined =>
  velmoacademy?.academy_id === undefined
    ? undefined
    : { id: velmoacademy.academy_id, nickname: velmoacademy.name };
