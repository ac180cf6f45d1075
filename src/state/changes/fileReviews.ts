import type { LearningContentReview } from '@/records/learningContent';
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';
import { type Id, sameId } from '@/utils/ids';

import { cashMoved } from '../hooks/useMyLearningContentCash';
import { queryClient } from '../queryClient';
import { files } from '../records';
import { markFiles } from './files';

/** The list of all that members wrote, whatever the file. */
export const FILE_REVIEWS = 'learning_content_review';

type Written = Parameters<(typeof LearningContentReviewApiService)['Save']>[0];

const isBy =
  (userId: Id | undefined) =>
  ({ user }: LearningContentReview) =>
    sameId(user?.id, userId);

/** The file shows a first review before the others, and a changed one where it was. */
function show(fileId: Id, saved: LearningContentReview) {
  const isOwn = isBy(saved.user?.id);
  files.change(fileId, ({ reviews = [] }) => ({
    reviews: reviews.some(isOwn)
      ? reviews.map((review) =>
          isOwn(review) ? { ...review, ment: saved.ment, score: saved.score } : review,
        )
      : [saved, ...reviews],
  }));
}

/** A review of a paid file earns cash, and costs it again when it goes. */
const follow = (fileId: Id, didReview: boolean) => {
  cashMoved();
  markFiles([fileId], { didReview });
  void queryClient.invalidateQueries({ queryKey: [FILE_REVIEWS] });
};

/** Writes what a member thinks of a file, or writes it anew. */
export async function saveFileReview(written: Written) {
  const answer = await LearningContentReviewApiService.Save(written);
  if (answer.isSuccess && answer.item) {
    show(written.fileId, answer.item);
    follow(written.fileId, true);
  }
  return answer;
}

export async function removeFileReview(userId: Id, fileId: Id) {
  const answer = await LearningContentReviewApiService.Remove({ userId, fileId });
  if (answer.isSuccess) {
    const isOwn = isBy(userId);
    files.change(fileId, ({ reviews }) => ({
      reviews: reviews?.filter((review) => !isOwn(review)),
    }));
    follow(fileId, false);
  }
  return answer;
}
