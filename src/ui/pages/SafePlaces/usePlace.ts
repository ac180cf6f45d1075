import { LessonApiService } from '@/services/LessonApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { places, useDetail, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';

/**
 * A safe place: `known` is what a list has told of it until `place`, with its reviews, has come.
 */
export function usePlace(placeId: Id | undefined) {
  const userId = useLoginUser().user?.id;
  const { missing } = useSyncQuery(
    ['get_safe_tutoring_place', userId, placeId],
    async ({ signal }) => {
      const answer = await LessonApiService.GetSafeTutoringPlaceDetail(userId, placeId!, signal);
      if (answer.isSuccess && answer.item?.id) return answer.item;
      // The page closes where no answer came, but stays with what the server has refused.
      return refused({
        ...answer,
        systemMessage: answer.systemMessage || API_CALL_NOT_SUCCESS_MESSAGE,
      });
    },
    { records: places, enabled: userId !== undefined && placeId !== undefined },
  );
  return { known: useRecord(places, placeId), place: useDetail(places, placeId), missing };
}
