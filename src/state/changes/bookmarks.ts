import type { LessonTutor } from '@/records/tutor';
import { LessonApiService } from '@/services/LessonApiService';
import type { Id } from '@/utils/ids';

import { queryClient } from '../queryClient';
import { tutors } from '../records';
import { counted, setMark } from './marks';

/** Bookmarks a tutor, or no longer. */
export async function saveTutorBookmark(userId: Id, tutorId: Id, isBookmark: boolean) {
  const answer = await setMark<LessonTutor>(tutors, tutorId, isBookmark, {
    isOn: (tutor) => tutor.isBookmark,
    change: ({ bookmarkCount }, isOn) => ({
      isBookmark: isOn,
      bookmarkCount: counted(bookmarkCount, isOn),
    }),
    send: (isOn) =>
      LessonApiService[isOn ? 'AddBookmark' : 'RemoveBookmark']({ userId, targetTutorId: tutorId }),
  });
  // Only the server knows the place of a tutor among the bookmarks.
  if (answer.isSuccess) {
    void queryClient.invalidateQueries({ queryKey: ['BookmarkedTutorListTab'] });
  }
  return answer;
}
