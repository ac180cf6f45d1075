import type { PassCaseDepartment } from '@/records/passCase';
import type { LessonTutor } from '@/records/tutor';
import { LessonApiService } from '@/services/LessonApiService';
import { PassCaseApiService } from '@/services/PassCaseApiService';
import type { Id } from '@/utils/ids';

import { loadAnew } from '../queryClient';
import { departments, tutors } from '../records';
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
  if (answer.isSuccess) void loadAnew('BookmarkedTutorListTab');
  return answer;
}

/** Bookmarks a department whose admission cases the member follows, or no longer. */
export async function saveDepartmentBookmark(
  userId: Id,
  department: PassCaseDepartment,
  isBookmark: boolean,
) {
  const departmentId = Number(department.univInfo?.campus?.department?.id);
  // After a reload of the browser its page has come without a list.
  if (!departments.get(departmentId)) departments.put(department);
  const answer = await setMark<PassCaseDepartment>(departments, departmentId, isBookmark, {
    isOn: (held) => held.isBookmark,
    change: (_, isOn) => ({ isBookmark: isOn }),
    send: (isOn) => PassCaseApiService.univBookmark({ userId, departmentId, isBookmark: isOn }),
    staysRefused: true,
  });
  if (answer.isSuccess) void loadAnew('PassCaseByBookmark');
  return answer;
}
