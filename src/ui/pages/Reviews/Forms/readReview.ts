import { ownReviewOf } from '@/rules/review';
import { EscrowLessonClassApiService } from '@/services/EscrowLessonClassApiService';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import type { Id } from '@/utils/ids';

interface Deal {
  userId: Id;
  offerId?: Id;
  /** Of lessons that are paid safely. */
  classId?: Id;
}

/** What the member has written about a deal, as the server has it by now. */
export async function readReview({ userId, offerId, classId }: Deal) {
  if (classId !== undefined) {
    const { class_, ...answer } = await EscrowLessonClassApiService.getClassDetail({
      userId,
      classId,
    });
    return { ...answer, review: class_?.matching?.review };
  }
  const { matching, ...answer } = await LessonOfferApiService.GetMatching({ offerId, userId });
  return { ...answer, review: matching && ownReviewOf(matching) };
}
