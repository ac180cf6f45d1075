import { useCallback } from 'react';

import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';

import { loadAnew } from '../queryClient';
import { refused } from '../queries/refused';
import { useInFront } from '../queries/useInFront';
import { useSyncQuery } from '../queries/useSyncQuery';
import { useLoginUser } from '../session/useLoginUser';

/** Begins the key of the balance, and of what has been earned, spent and charged. */
export const CASH = 'my_learning_content_cash';

/** To be called after whatever may have earned or spent cash: all that shows it loads again. */
export const cashMoved = () => void loadAnew(CASH);

/**
 * What the member has to spend on study files. It is spent and charged on the web site, too, so
 * that a page asks for it whenever it comes to the front.
 */
export function useMyLearningContentCash() {
  const userId = useLoginUser().user?.id;
  const { data: myCash, ...query } = useSyncQuery(
    [CASH, userId, 'balance'],
    async ({ signal }) => {
      const answer = await LearningContentCashApiService.GetMyCash(
        userId!,
        undefined,
        undefined,
        signal,
      );
      return answer.isSuccess ? answer.myCash : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  useInFront(() => userId !== undefined && query.refetch());
  /** What is not known yet is not called too little: the server has the last word. */
  const isShortOf = useCallback(
    (price: number) => myCash !== undefined && myCash < price,
    [myCash],
  );
  return {
    ...query,
    myCash,
    isShortOf,
    /** For who wants to buy: cash that was just charged may be on its way. */
    isSurelyShortOf: (price: number) => !query.isFetching && isShortOf(price),
  };
}
