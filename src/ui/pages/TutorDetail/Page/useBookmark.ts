/*
 * Hands out a callback that saves the opposite of the current bookmark state, then confirms it by
 * toast, or passes a failed answer to sayRefusal.
 */
import { useScreenParams } from '@/platform/navigation';
import { saveTutorBookmark } from '@/state/changes/bookmarks';
import { LoginUserIDState } from '@/state/atoms/session';
import { store } from '@/state/store';
import { sayRefusal } from '@/ui/components/toast/sayRefusal';
import type { ShowToast } from '@/ui/components/toast/useToast';
import type { Id } from '@/utils/ids';

export function useBookmark(tutorId: Id, isBookmark: boolean, showToast: ShowToast) {
  const { onNeedRefreshList } = useScreenParams<'LessonTutorDetailPage'>();
  return async () => {
    const userId = store.get(LoginUserIDState);
    if (!userId) return;
    const answer = await saveTutorBookmark(userId, tutorId, !isBookmark);
    if (!answer.isSuccess) return sayRefusal(answer);
    // isBookmark is the state from before the save, so this runs after a removal only.
    if (isBookmark) onNeedRefreshList?.();
    showToast(
      isBookmark ? '찜한 선생님 목록에서 삭제되었습니다. ' : '찜한선생님 목록에 추가되었습니다. ',
    );
  };
}
