import type { JobOffer } from '@/records/academy';
import type { Id } from '@/utils/ids';

import { callAcademyServer } from './snakeCaseServer';
import { serverApi } from './serverApi';

const users = serverApi('UserServer');

interface DetailReply {
  data?: { item?: JobOffer };
}

/** The jobs that academies offer to tutors. */
export const AcademyOfferApiService = {
  GetDetail: ({ userId, jobOfferId }: { userId: Id; jobOfferId: Id }, signal?: AbortSignal) =>
    callAcademyServer<DetailReply, { item: JobOffer }>(
      'GET',
      '/jobOffer/renewlist',
      { query: { tutorId: userId, jobOfferId }, signal },
      ({ data }) => ({ item: data?.item }),
    ),

  /** Blocks an academy, or with `state` false lifts the block. */
  block: ({ userId, academyId, state = true }: { userId: Id; academyId: Id; state?: boolean }) =>
    users.post('/api/user/block', {
      query: {
        userId,
        targetUserId: academyId,
        state,
        type: 'academy',
        needUsingAlertOrSystemMessage: true,
      },
    }),
};
