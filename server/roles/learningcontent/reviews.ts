/*
 * Stores, lists and removes reviews of study files. A review's id is made of the member and the
 * file, so a member has at most one per file and writing again edits it. The reward follows the
 * same rule on both sides: save pays it for a file with a price, and remove takes it back for one.
 */
import { moveCash } from '../../cash';
import { Refusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { FileReview } from '../../records/content';
import { fileSeenBy, markOf, reviewSeenBy } from '../../views/file';
import { fileOf } from './files';

/** What a first review of a paid file earns, and its removal costs. */
const REWARD = 100;

/**
 * Must build the key in the same way as save, the member first and then the file.
 */
const reviewOf = ({ town, query }: Call) =>
  town.fileReviews.get(`${query.text('userId')}-${query.text('fileId')}`);

function reviews(call: Call) {
  const { town, query } = call;
  const userId = query.text('userId');
  // With a fileId the answer is the member's own review of that file, without it a page of
  // everybody's reviews, newest first.
  if (query.text('fileId')) {
    const review = reviewOf(call);
    if (!review) throw new Refusal('작성한 후기를 찾을 수 없어요.');
    return { item: reviewSeenBy(town, review, userId) };
  }
  const all = town.fileReviews.all().sort((a, b) => b.createdAt.localeCompare(a.createdAt));
  return {
    list: pageOf(all, query.page, 10).map((review) => ({
      ...reviewSeenBy(town, review, userId),
      file: fileSeenBy(town, fileOf(town, review.fileId), userId),
    })),
  };
}

function save({ town, body }: Call) {
  const written = body<Pick<FileReview, 'userId' | 'fileId' | 'ment' | 'score'>>('review');
  const { id: userId } = town.member(written.userId);
  const file = fileOf(town, written.fileId);
  const id = `${userId}-${file.id}`;
  const before = town.fileReviews.get(id);
  // The purchase is asked for only at the first writing. Whoever has a review already may change
  // it.
  if (!before && !markOf(town, userId, file.id).purchase) {
    throw new Refusal('구매한 자료에만 후기를 남길 수 있어요.');
  }
  // Paid only when no review exists yet, so an edit or a request sent twice earns nothing more.
  if (!before && file.price) moveCash(town, userId, { cash: REWARD, ment: '자료 후기 작성' });
  const { ment, score } = written;
  // An edit keeps the first date, so it does not move the review to the top of the list.
  const createdAt = before?.createdAt ?? new Date().toISOString();
  const review = town.fileReviews.add({ id, userId, fileId: file.id, ment, score, createdAt });
  return { item: reviewSeenBy(town, review, userId) };
}

function remove(call: Call) {
  const { town } = call;
  const review = reviewOf(call);
  // Whoever tries again after a lost answer finds it gone.
  if (!review) return;
  // A review of a free file earned nothing, so its removal costs nothing.
  if (fileOf(town, review.fileId).price) {
    moveCash(town, review.userId, { cash: -REWARD, ment: '자료 후기 삭제' });
  }
  town.fileReviews.remove(review.id);
}

export const reviewOperations: Operations = {
  'GET /api/learningcontent/review': reviews,
  'POST /api/learningcontent/review': save,
  'DELETE /api/learningcontent/review': remove,
};
