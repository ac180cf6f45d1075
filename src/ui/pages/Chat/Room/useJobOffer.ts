/*
 * Loads the detail of one job offer for the logged-in user and falls back to the given offer while
 * there is no data.
 */
import { useEffect } from 'react';

import type { JobOffer } from '@/records/academy';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';

/** The job that an academy's room is about; `initial` stands in until it is loaded. */
export function useJobOffer(jobOfferId: Id | undefined, initial: JobOffer | undefined) {
  const userId = useLoginUser({ required: false }).user?.id;
  const { data, isLoading, refetch } = useSyncQuery<JobOffer>(
    ['job_offer', jobOfferId, userId],
    async ({ signal }) => {
      if (userId === undefined || jobOfferId === undefined) return;
      const answer = await AcademyOfferApiService.GetDetail({ userId, jobOfferId }, signal);
      // A failed answer becomes undefined instead of an error.
      return answer.isSuccess ? answer.item : undefined;
    },
    { enabled: false },
  );
  // The query itself is disabled, so this effect starts the load, and starts it again when one of
  // the ids changes.
  useEffect(() => {
    if (userId !== undefined && jobOfferId !== undefined) void refetch();
  }, [userId, jobOfferId, refetch]);
  return { jobOffer: data ?? initial, isLoading };
}
