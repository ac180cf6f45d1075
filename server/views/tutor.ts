/*
 * Shapes a stored tutor for one viewer by joining the tutor record with the member account of the
 * same id. The bookmark depends on the viewer, while the review flag is the same for everyone.
 */
import type { LessonTutor } from '@/records/tutor';
import type { StoredTutor } from '../records/tutor';
import type { Town } from '../town';
import { memberSeenBy, univAuthStatus } from './account';
import { wholeClassInfo, wholeTutor } from './whole';

/** The row of a list: who the tutor is and what the tutor teaches. */
export function tutorSeenBy(town: Town, tutor: StoredTutor, viewerId?: string): LessonTutor {
  // Both lists of careers are kept out of the row. classInfo stays in told and is then replaced by
  // its filled version.
  const { matchingCareers, etcCareers, ...told } = tutor;
  const account = town.members.get(tutor.id)!;
  return {
    ...wholeTutor(told),
    classInfo: wholeClassInfo(told.classInfo),
    user: memberSeenBy(town, account, viewerId),
    univAuthStatus: univAuthStatus(account),
    isReview: town.reviewsOfTutor(tutor.id).length > 0,
    isBookmark: town.hasMark(town.bookmarks, viewerId, tutor.id),
    deletedAt: account.deletedAt,
  };
}
