import { useState } from 'react';

import { useLastChoice } from '@/platform/navigation';
import type { State } from '@/records/codes';
import type { SelectedState } from '@/records/selection';
import { LessonApiService } from '@/services/LessonApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { sameId } from '@/utils/ids';

/** The state in which a city lies, with that city alone. */
const withCity = (regions: State[], cityId: number): SelectedState | undefined =>
  regions
    .map((state) => ({ ...state, cities: state.cities.filter(({ id }) => sameId(id, cityId)) }))
    .find(({ cities }) => cities.length > 0);

/**
 * Where the member looks for an academy: at first in the own state, beginning with its first city.
 */
export function useRegion() {
  const { user } = useLoginUser();
  const { data: regions, missing } = useSyncQuery<State[]>(
    'academy-address',
    async ({ signal }) => {
      const { isSuccess, addresses } = await LessonApiService.GetAcademyAddress(signal);
      // Without a city there is nothing to choose.
      return isSuccess ? addresses?.filter(({ cities }) => !!cities?.length) : undefined;
    },
  );
  const [picked, pick] = useState<SelectedState>();
  const [lastCityId, noteCity] = useLastChoice<number>('city', 0);
  const { state, city } = user?.address ?? {};
  const own = state && city && regions?.find(({ id }) => sameId(id, state.id));
  return {
    regions,
    missing,
    region: picked ?? (regions && withCity(regions, lastCityId)) ?? own,
    setRegion(region: SelectedState) {
      pick(region);
      noteCity(region.cities?.[0]?.id ?? 0);
    },
  };
}
