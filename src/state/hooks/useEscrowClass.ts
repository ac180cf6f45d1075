import type { EscrowClass } from '@/records/escrow';
import { EscrowLessonClassApiService as api } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

import { LoginUserIDState } from '../atoms/session';
import { loadRecords } from '../queries/loadRecords';
import { refused } from '../queries/refused';
import { useSyncQuery } from '../queries/useSyncQuery';
import { queryClient } from '../queryClient';
import { classes, useRecord } from '../records';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';
import { classLists } from './classLists';

/** Where only the server knows how it goes on. Pages and lists that show the class follow. */
export async function reloadClass(classId: Id | undefined) {
  const userId = store.get(LoginUserIDState);
  if (userId === undefined || classId === undefined) return;
  await loadRecords(classes, async () => {
    const { isSuccess, class_ } = await api.getClassDetail({ userId, classId });
    // Who has signed in meanwhile has nothing to do with it.
    return isSuccess && store.get(LoginUserIDState) === userId ? class_ : undefined;
  });
}

const CLASS = 'escrow_class_detail';

/** What open pages show of the class comes anew. */
export function refreshClass(classId: Id | undefined) {
  const userId = store.get(LoginUserIDState);
  return Promise.all(
    [{ name: CLASS }, ...Object.values(classLists)].map(({ name }) =>
      queryClient.invalidateQueries(
        { queryKey: [name, userId, String(classId)] },
        // The page may have just opened.
        { cancelRefetch: false },
      ),
    ),
  );
}

/** A class under safe payment: as it is known at once, then as the server has it. */
export function useEscrowClass(classId: Id | undefined) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const held = useRecord(classes, classId);
  const { data, missing, refetch } = useSyncQuery<EscrowClass>(
    [CLASS, userId, String(classId)],
    async ({ signal }) => {
      const answer = await api.getClassDetail({ userId: userId!, classId: classId! }, signal);
      return answer.isSuccess ? answer.class_ : refused(answer);
    },
    { records: classes, enabled: userId !== undefined && classId !== undefined },
  );
  // Until the server has told all, reviews and chats name classes of which they know little.
  const class_ = data || (held?.offer && held.state) ? held : undefined;
  return {
    class_,
    missing: class_ ? undefined : missing,
    /** What is known comes from a list, and may have changed since. */
    isLoading: !!missing && !missing.hasFailed,
    reload: refetch,
  };
}
