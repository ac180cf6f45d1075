import type { LearningContentFile } from '@/records/learningContent';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { type Id, sameId } from '@/utils/ids';

import { LearningContentCartState } from '../atoms/learningContent';
import { useLoginUser } from '../session/useLoginUser';
import { useSessionData } from './useSessionData';

/** `Add` and `Remove` follow a change that the server has made already. */
export function useLearningContentCart(force?: boolean) {
  const { user } = useLoginUser();
  const { value, setValue, isFetching } = useSessionData({
    key: 'learning_content_cart',
    atom: LearningContentCartState,
    user,
    force,
    load: async ({ id }, signal) => {
      const { isSuccess, list, systemMessage } = await LearningContentApiService.GetCartContents(
        id,
        signal,
      );
      if (isSuccess && list) return list;
      if (systemMessage) console.log(systemMessage);
    },
  });

  return {
    isFetching,
    list: value,
    Add: (file: LearningContentFile) =>
      setValue((held = []) => [...held, { ...file, userFile: { ...file.userFile, isCart: true } }]),
    Remove: (fileId: Id) => setValue((held) => held?.filter(({ id }) => !sameId(id, fileId))),
  };
}
