import type { JobOffer } from '@/records/academy';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import type { Id } from '@/utils/ids';

import { JOB } from '../changes/jobs';
import { refused } from '../queries/refused';
import { useSyncQuery } from '../queries/useSyncQuery';
import { jobOffers, useDetail, useRecord } from '../records';
import { useLoginUser } from '../session/useLoginUser';

/** A job as the academy tells this tutor. Until then `known` is what a list has told of it. */
export function useJobOffer(jobOfferId: Id | undefined) {
  const userId = useLoginUser({ required: false }).user?.id;
  const { missing, isLoading } = useSyncQuery<JobOffer>(
    [JOB, jobOfferId, userId],
    async ({ signal }) => {
      if (userId === undefined || jobOfferId === undefined) return;
      const answer = await AcademyOfferApiService.GetDetail({ userId, jobOfferId }, signal);
      if (answer.isSuccess && answer.item) return { ...answer.item, job_offer_id: jobOfferId };
      return refused({
        ...answer,
        systemMessage: answer.systemMessage || '존재하지 않는 공고입니다.',
      });
    },
    {
      records: jobOffers,
      enabled: userId !== undefined && jobOfferId !== undefined,
      // Others apply, and the academy may have changed it a moment ago.
      staleTime: 0,
    },
  );
  const job = useDetail(jobOffers, jobOfferId);
  return { job, known: useRecord(jobOffers, jobOfferId), missing, isLoading };
}
