/*
 * Loads the cart of the signed-in member under a key that carries the user id, so that two members
 * never share an entry. What came is filtered once more before it is given out: a file whose
 * `isCart` is false drops out, while one without that mark stays.
 */
import { useMemo } from 'react';

import { LearningContentApiService } from '@/services/LearningContentApiService';

import { refused } from '../queries/refused';
import { useSyncQuery } from '../queries/useSyncQuery';
import { files } from '../records';
import { useLoginUser } from '../session/useLoginUser';

export const CART = 'learning_content_cart';

export function useLearningContentCart() {
  const userId = useLoginUser().user?.id;
  const { data, ...query } = useSyncQuery(
    [CART, userId],
    async ({ signal }) => {
      // The `!` leans on `enabled`, which holds the load back until there is a user id.
      const answer = await LearningContentApiService.GetCartContents(userId!, signal);
      return answer.isSuccess && answer.list ? answer.list : refused(answer);
    },
    { records: files, enabled: userId !== undefined },
  );
  // What has been bought or taken out leaves at once, not with the next load.
  const list = useMemo(() => data?.filter(({ userFile }) => userFile?.isCart !== false), [data]);
  return { ...query, list };
}
