import { LearningContentApiService } from '@/services/LearningContentApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { files, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import type { Id } from '@/utils/ids';

export const FILE = 'learning_content_detail';

/** A file with its reviews; until these have come, what a list has told of it. */
export function useStudyFile(fileId: Id) {
  const userId = useLoginUser().user?.id;
  const { data, missing } = useSyncQuery(
    [FILE, userId, fileId],
    async ({ signal }) => {
      const answer = await LearningContentApiService.GetContent({ fileId, userId }, signal);
      return answer.isSuccess && answer.item?.id ? answer.item : refused(answer);
    },
    { records: files, enabled: userId !== undefined },
  );
  const file = useRecord(files, fileId);
  return {
    file: data || file?.name !== undefined ? file : undefined,
    missing,
    /** Some lists don't say what the member has done with a file: it may be bought already. */
    isOwnKnown: !!file?.userFile || !missing || missing.hasFailed,
  };
}
