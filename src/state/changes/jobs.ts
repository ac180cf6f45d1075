import type { JobOffer } from '@/records/academy';
import type { ApplyResult } from '@/services/AcademyApplyApiService';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import type { Id } from '@/utils/ids';

import { loadAnew } from '../queryClient';
import { jobOffers } from '../records';
import { reloadChats } from './chats';
import { counted, setMark } from './marks';

export const BOOKMARKED_JOBS = 'BookmarkedJobOfferListTab';
export const APPLIED_JOBS = 'CompletedJobOfferListTab';
export const JOB = 'JobOffer';
export const JOBS_OF_ACADEMY = 'AcademyJobOffers';

/** To be called once the tutor has applied, or has accepted what was offered. */
export function jobTaken(jobOfferId: Id, { state, chatRoomId, applyAt }: ApplyResult) {
  jobOffers.change(jobOfferId, { state, chat_room_id: chatRoomId, apply_at: applyAt });
  reloadChats('academy');
  // How many have applied only the server knows.
  void loadAnew(JOB);
  void loadAnew(JOBS_OF_ACADEMY);
}

/** To be called once the talk with an academy is left: the tutor may apply to its job again. */
export function jobLeft() {
  void loadAnew(JOB);
  void loadAnew(APPLIED_JOBS);
}

/** Keeps a job in mind, or no longer. */
export async function saveJobBookmark(userId: Id, jobOfferId: Id, isBookmarked: boolean) {
  const answer = await setMark<JobOffer>(jobOffers, jobOfferId, isBookmarked, {
    isOn: (job) => job.is_bookmarked,
    change: ({ zzim_count }, isOn) => ({
      is_bookmarked: isOn,
      zzim_count: counted(zzim_count, isOn),
    }),
    send: (isOn) =>
      AcademyOfferApiService[isOn ? 'AddBookmark' : 'RemoveBookmark']({ userId, jobOfferId }),
  });
  // A job from elsewhere may be new among the bookmarks beneath.
  if (answer.isSuccess) void loadAnew(BOOKMARKED_JOBS);
  return answer;
}
