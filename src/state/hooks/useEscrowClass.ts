import type { EscrowClass } from '@/records/escrow';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import type { Id } from '@/utils/ids';

import { LoginUserIDState } from '../atoms/session';
import { useSyncQuery } from '../queries/useSyncQuery';
import { queryClient } from '../queryClient';
import { classes, useRecord } from '../records';
import { useLoginUser } from '../session/useLoginUser';
import { store } from '../store';

const KEY = 'escrow_class_detail';

/** Where only the server knows how it goes on. */
export const reloadClass = (classId: Id) =>
  queryClient.invalidateQueries({ queryKey: [KEY, store.get(LoginUserIDState), String(classId)] });

/** A class under safe payment: as it is known at once, then as the server has it. */
export function useEscrowClass(classId: Id | undefined) {
  const { user } = useLoginUser({ required: false });
  const userId = user?.id;
  const held = useRecord(classes, classId);
  const { isFetching, isFetched, refetch } = useSyncQuery<EscrowClass>(
    [KEY, userId, String(classId)],
    async ({ signal }) => {
      const ids = { userId: userId!, classId: classId! };
      const { isSuccess, class_ } = await EscrowLessonClassApiService.getClassDetail(ids, signal);
      return isSuccess ? class_ : undefined;
    },
    { records: classes, enabled: userId !== undefined && classId !== undefined },
  );
  // Reviews and chats name classes of which they know little.
  const class_ = held?.offer && held.state ? held : undefined;
  return { class_, hasFailed: !class_ && isFetched && !isFetching, reload: refetch };
}
