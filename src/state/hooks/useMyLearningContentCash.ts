import { LearningContentCashApiService } from '@/services/LearningContentCashApiService';

import { MyLearningContentCashState } from '../atoms/learningContent';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** What the member has to spend on study files. */
export function useMyLearningContentCash(force?: boolean) {
  const { user } = useLoginUser();
  const { value, refetch, isFetching } = useSessionData({
    key: 'my_learning_content_cash',
    atom: MyLearningContentCashState,
    user,
    force,
    load: async ({ id }, signal) => {
      const { isSuccess, myCash, systemMessage } = await LearningContentCashApiService.GetMyCash(
        id,
        undefined,
        undefined,
        signal,
      );
      if (isSuccess && typeof myCash === 'number') return myCash;
      if (systemMessage) console.log(systemMessage);
    },
  });
  return { myCash: value, refetch, isFetching };
}
