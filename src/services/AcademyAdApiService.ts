/*
 * Reads the academy ads to show from the academy server and posts back, for one tutor, a count for
 * each ad.
 */
import type { AcademyAd } from '@/records/academy';
import type { Id } from '@/utils/ids';

import { callAcademyServer } from './snakeCaseServer';
import { path } from './query';

export const AcademyAdApiService = {
  // `ver` stands after the spread, so a `ver` in the caller's query can't replace it.
  GetAcademyAdBanner: (query: object, signal?: AbortSignal) =>
    callAcademyServer<{ data?: { list_job_offer?: AcademyAd[] } }, { list: AcademyAd[] }>(
      'GET',
      '/velmoacademyAd/exposureList',
      { query: { ...query, ver: 4 }, signal },
      ({ data }) => ({ list: data?.list_job_offer }),
    ),

  // The tutor goes into the address and the counts into the body.
  UpdateExposure: ({
    userId,
    history,
  }: {
    userId: Id;
    history: { advertising_id: Id; count: number }[];
  }) =>
    callAcademyServer('POST', path`/velmoacademyAd/setAdExposure?tutor_id=${userId}`, {
      body: { list_advertising: history },
      needLoading: false,
    }),
};
