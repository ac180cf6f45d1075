import { useState } from 'react';

import type { MembershipBenefitGroup } from '@/records/membership';
import { UserApiService } from '@/services/UserApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';

const none: MembershipBenefitGroup[] = [];

/** What has been shown stays when a later answer brings nothing. */
function useLastFull(list = none) {
  const [held, setHeld] = useState(list);
  if (list.length && list !== held) setHeld(list);
  return list.length ? list : held;
}

/** What the levels bring: those that the member has reached, and those still ahead. */
export function useLevelBenefits() {
  const userId = useLoginUser().user?.id;
  const { data, missing } = useSyncQuery(
    'user-benefits',
    async ({ signal }) => {
      const answer = await UserApiService.MembershipList(userId!, signal);
      return answer.isSuccess ? answer : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  return { current: useLastFull(data?.list), next: useLastFull(data?.nextBenefits), missing };
}
