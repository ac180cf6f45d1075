import type { Member } from '@/records/member';
import type { Id } from '@/utils/ids';

export interface LessonTutorDetailParams {
  /** Only the id is needed. */
  lessonTutor: { id?: Id; user?: object };
  /** Drops a tutor whom the viewer has blocked from the list that led here. */
  removeUser?: (user?: Member) => void;
  /** Runs once the viewer no longer bookmarks the tutor. */
  onNeedRefreshList?: () => void;
}
