import { type RoomName, saveRoomSwitch } from '@/contexts/LiveChat';
import { saveTutorBookmark } from '@/state/changes/bookmarks';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

/** The talk goes on beside them. */
const aside = { isAside: true };

/** What the member turns on and off in a room. Each shows at once and falls back if refused. */
export function useRoomSwitches(name: RoomName, userId: Id | undefined, showToast: ShowToast) {
  const { mutate: pin } = useSyncMutation(
    'roomBookmark',
    async (isBookmarked: boolean) => {
      if (userId !== undefined) await saveRoomSwitch(name, userId, { isBookmarked });
    },
    aside,
  );

  const { mutate: notify } = useSyncMutation(
    'roomAlarm',
    async (isAlarm: boolean) => {
      if (userId === undefined) return;
      showToast(isAlarm ? '새 메시지 알림을 받습니다.' : '새 메시지 알림을 받지 않습니다.');
      await saveRoomSwitch(name, userId, { isAlarm });
    },
    aside,
  );

  const { mutate: bookmarkTutor } = useSyncMutation(
    'tutorBookmark',
    async ({ tutorId, isBookmark }: { tutorId: Id; isBookmark: boolean }) => {
      if (userId !== undefined) await saveTutorBookmark(userId, tutorId, isBookmark);
    },
    aside,
  );

  return { pin, notify, bookmarkTutor };
}
