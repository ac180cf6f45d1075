import { useState } from 'react';

import type { State } from '@/records/codes';
import type { SelectedState } from '@/records/selection';
import { LessonApiService } from '@/services/LessonApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sameId } from '@/utils/ids';

/** Where the member looks for an academy: at first in the own state, beginning with its first city. */
export function useRegion() {
  const { user } = useLoginUser();
  const { data: regions, missing } = useSyncQuery<State[]>(
    'academy-address',
    async ({ signal }) => {
      const { isSuccess, addresses } = await LessonApiService.GetAcademyAddress(signal);
      return isSuccess ? addresses : undefined;
    },
  );
  const [picked, setRegion] = useState<SelectedState>();
  const { state, city } = user?.address ?? {};
  const own = state && city && regions?.find(({ id }) => sameId(id, state.id));
  return { regions, missing, region: picked ?? own, setRegion };
}
