import { useCallback, useState } from 'react';

import type { City, State } from '@/records/codes';
import { type Id, sameId } from '@/utils/ids';

interface Shown {
  stateId?: Id;
  cityId?: Id;
}

/**
 * The state and city that a picker shows. The callbacks stay, so a tick leaves their lists alone.
 */
export function useShownRegion(states: readonly State[], initial: Shown = {}) {
  const [{ stateId, cityId }, setShown] = useState(initial);
  const state = states.find(({ id }) => sameId(id, stateId)) ?? states[0];
  return {
    state,
    city: state?.cities.find(({ id }) => sameId(id, cityId)),
    showState: useCallback((id: Id) => setShown({ stateId: id }), []),
    showCity: useCallback(
      (city?: City) => setShown((shown) => ({ ...shown, cityId: city?.id })),
      [],
    ),
  };
}
