/*
 * Loads the choices for safe places once into an atom that the screens share. Without `force`, a
 * screen that finds them there makes no request; `refetch` asks again all the same.
 */
import { LessonApiService } from '@/services/LessonApiService';

import { SafePlaceCommonState } from '../atoms/lessons';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** What the filters and forms of the safe places can choose from. */
export function useSafeTutoringPlaceCommon() {
  const { user } = useLoginUser();
  const { value, refetch, missing } = useSessionData({
    key: ['get_safe_tutoring_place_feature', user?.id],
    atom: SafePlaceCommonState,
    user,
    load: async ({ id }, signal) => {
      const { isSuccess, item } = await LessonApiService.GetSafeTutoringPlaceCommon(id, signal);
      // A refusal gives undefined, which leaves the atom untouched and `missing` set as long as it
      // is empty.
      return isSuccess ? item : undefined;
    },
  });
  return { safePlaceCommonState: value, refetch, missing };
}
