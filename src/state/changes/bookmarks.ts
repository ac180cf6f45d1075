import type { LessonTutor } from '@/records/tutor';
import { LessonApiService } from '@/services/LessonApiService';
import type { Id } from '@/utils/ids';

import { queryClient } from '../queryClient';
import { saveRecord, tutors } from '../records';

/**
 * Bookmarks a tutor, or no longer. It shows at once, and leaves the screen again where the server
 * refuses. Presses in quick succession go out one by one.
 */
export async function saveTutorBookmark(userId: Id, tutorId: Id, isBookmark: boolean) {
  const answer = await saveRecord<LessonTutor, object>(tutors, tutorId, {
    changes: ({ isBookmark: before = false, bookmarkCount = 0 }) =>
      before === isBookmark
        ? {}
        : { isBookmark, bookmarkCount: Math.max(0, bookmarkCount + (isBookmark ? 1 : -1)) },
    send: () =>
      LessonApiService[isBookmark ? 'AddBookmark' : 'RemoveBookmark']({
        userId,
        targetTutorId: tutorId,
      }),
  });
  // Only the server knows the place of a tutor among the bookmarks.
  if (answer.isSuccess) {
    void queryClient.invalidateQueries({ queryKey: ['BookmarkedTutorListTab'] });
  }
  return answer;
}
