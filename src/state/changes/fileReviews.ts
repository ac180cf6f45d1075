import type { InfiniteData } from '@tanstack/react-query';

import type { LearningContentReview } from '@/records/learningContent';
import { LearningContentReviewApiService as api } from '@/services/LearningContentReviewApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import { LoginUserState } from '../atoms/session';
import { cashMoved } from '../hooks/useMyLearningContentCash';
import { loadAnew, queryClient } from '../queryClient';
import { files } from '../records';
import { store } from '../store';
import { markFiles } from './files';

/** The list of all that members wrote, whatever the file. */
export const FILE_REVIEWS = 'learning_content_review';

type Written = Parameters<(typeof api)['Save']>[0];
type Change = (review: LearningContentReview) => LearningContentReview[];

/** Changes a member's own review of a file wherever it shows, and no other. */
function changeOwn(userId: Id, fileId: Id, change: Change) {
  const isOwn = ({ user }: LearningContentReview) => sameId(user?.id, userId);
  files.change(fileId, ({ reviews }) => ({
    reviews: reviews?.flatMap((review) => (isOwn(review) ? change(review) : review)),
  }));
  queryClient.setQueriesData<InfiniteData<LearningContentReview[]>>(
    { queryKey: [FILE_REVIEWS] },
    (all) =>
      all && {
        ...all,
        pages: all.pages.map((page) =>
          page.flatMap((review) =>
            isOwn(review) && sameId(review.file?.id, fileId) ? change(review) : review,
          ),
        ),
      },
  );
}

/** A review of a paid file earns cash, and costs it again when it goes. */
function follow(fileId: Id, didReview: boolean) {
  cashMoved();
  markFiles([fileId], { didReview });
  void loadAnew(FILE_REVIEWS);
}

async function send(written: Written): ReturnType<typeof api.Save> {
  const answer = await api.Save(written);
  if (!answer.isUnanswered) return answer;
  const { item } = await api.GetReview(written);
  const hasArrived = item?.ment === written.ment && item.score === written.score;
  return hasArrived ? { isSuccess: true, item } : answer;
}

/**
 * Writes what a member thinks of a file, or writes it anew: then it was `opened` with the last
 * words, and what was not changed in them may have been on another device. A first review stands
 * before the others.
 */
export async function saveFileReview(form: Written, opened?: LearningContentReview) {
  const known = opened && (await api.GetReview(form));
  if (known?.isUnanswered) return known;
  const ids = { userId: form.userId, fileId: form.fileId };
  const now = known?.item && { ...known.item, ...ids };
  const written = now ? withOwnChanges(form, { ...opened, ...ids }, now) : form;
  const answer = await send(written);
  if (!answer.isSuccess || !answer.item) return answer;
  const { userId, fileId } = ids;
  const { primaryProfileImage } = store.get(LoginUserState) ?? {};
  const item = { ...answer.item, user: { ...answer.item.user!, primaryProfileImage } };
  const { ment, score } = item;
  // A list may tell of the file without any of its reviews.
  if (!files.get(fileId)?.userFile?.didReview) {
    files.change(fileId, ({ reviews = [] }) => ({ reviews: [item, ...reviews] }));
  }
  changeOwn(userId, fileId, (review) => [{ ...review, ment, score }]);
  follow(fileId, true);
  return { ...answer, item };
}

export async function removeFileReview(userId: Id, fileId: Id): Promise<ServiceResult> {
  const answer = await api.Remove({ userId, fileId });
  if (!answer.isSuccess) {
    const left = answer.isUnanswered ? await api.GetReview({ userId, fileId }) : undefined;
    const isGone = left && !left.isSuccess && !left.isUnanswered;
    if (!isGone) return answer;
  }
  changeOwn(userId, fileId, () => []);
  follow(fileId, false);
  return { isSuccess: true };
}
