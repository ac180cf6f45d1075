import type { MembershipBenefitListItem } from '@/records/membership';
import type { Id } from '@/utils/ids';

import { serverApi } from './serverApi';

export type BenefitListType = 'event' | 'content' | 'cashback';

const api = serverApi('UserServer');

export const MembershipBenefitApiService = {
  List: (type: BenefitListType, userId: Id, signal?: AbortSignal) =>
    api.get<{ list: MembershipBenefitListItem[] }>('/api/user/membershipbenefit/list', {
      query: { type, userId, ver: 1 },
      signal,
    }),
};
