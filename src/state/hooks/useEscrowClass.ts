import type { EscrowClass } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

import { LoginUserIDState } from '../atoms/session';
import { loadRecords } from '../queries/loadRecords';
import { useSyncQuery } from '../queries/useSyncQuery';
import { classes, useRecord } from '../records';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

async function load(userId: Id, classId: Id, signal?: AbortSignal) {
  const ids = { userId, classId };
  const { isSuccess, class_ } = await EscrowLessonClassApiService.getClassDetail(ids, signal);
  return isSuccess ? class_ : undefined;
}

/** Where only the server knows how it goes on. Pages and lists that show the class follow. */
export async function reloadClass(classId: Id | undefined) {
  const userId = store.get(LoginUserIDState);
  if (userId === undefined || classId === undefined) return;
  await loadRecords(classes, async () => {
    const class_ = await load(userId, classId);
    // Who has signed in meanwhile has nothing to do with it.
    return store.get(LoginUserIDState) === userId ? class_ : undefined;
  });
}

/** A class under safe payment: as it is known at once, then as the server has it. */
export function useEscrowClass(classId: Id | undefined) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const held = useRecord(classes, classId);
  const { missing, refetch } = useSyncQuery<EscrowClass>(
    ['escrow_class_detail', userId, String(classId)],
    ({ signal }) => load(userId!, classId!, signal),
    { records: classes, enabled: userId !== undefined && classId !== undefined },
  );
  // Reviews and chats name classes of which they know little.
  const class_ = held?.offer && held.state ? held : undefined;
  return { class_, missing: class_ ? undefined : missing, reload: refetch };
}
