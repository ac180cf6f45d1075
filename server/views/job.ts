import { GetJobOfferBusinessType } from '@/utils/jobOfferLabels';
import type { JobAcademy, StoredJob } from '../records/academy';
import type { Town } from '../town';

const NO_ROOM = '00000000-0000-0000-0000-000000000000';

export const applyFor = (town: Town, jobOfferId: number, tutorId: string | undefined) =>
  town.jobApplies.find((apply) => apply.jobOfferId === jobOfferId && apply.tutorId === tutorId);

/** With a job the kind of its academy comes in words, on its own as a code. */
const inJob = ({ id: _, region: _region, ...academy }: JobAcademy) => ({
  ...academy,
  business_type: GetJobOfferBusinessType(academy.business_type),
});

export const academySeen = ({ id: _, region: _region, ...academy }: JobAcademy) => academy;

/** A job as a tutor sees it. */
export function jobSeenBy(town: Town, job: StoredJob, tutorId?: string) {
  const { id, academyId, elsewhere, isAdvertised: _, ...told } = job;
  const apply = applyFor(town, id, tutorId);
  const isThis = ({ jobOfferId }: { jobOfferId: number }) => jobOfferId === id;
  const applied = town.jobApplies.filter((one) => isThis(one) && !!one.apply_at).length;
  const bookmarked = town.jobBookmarks.filter(({ targetId }) => targetId === String(id)).length;
  return {
    ...told,
    job_offer_id: id,
    velmoacademy: inJob(town.jobAcademies.get(academyId)!),
    count_apply: elsewhere.applied + applied,
    zzim_count: elsewhere.bookmarked + bookmarked,
    is_bookmarked: town.hasMark(town.jobBookmarks, tutorId, id),
    chat_room_id: apply && !apply.hasLeft ? apply.id : NO_ROOM,
    apply_at: apply?.apply_at,
    state: apply && (apply.apply_at ? '1:1문의중' : '응답대기'),
  };
}

/** What only the page of a job tells. */
const details = [
  'wish',
  'recruit_method_1',
  'recruit_method_2',
  'recruit_method_3',
  'list_document',
] as const;

/** A row of a list. */
export const jobListedFor = (town: Town, job: StoredJob, tutorId?: string) => ({
  ...jobSeenBy(town, job, tutorId),
  ...Object.fromEntries(details.map((name) => [name, undefined])),
});
