/*
 * Builds what a viewer sees of a study file: its addresses, its score from the reviews, and the
 * viewer's own marks. fileSeenBy serves lists, and wholeFileSeenBy adds the reviews to it.
 */
import type { LearningContentFile, LearningContentReview } from '@/records/learningContent';
import type { FileMark, FileReview, StudyFile } from '../records/content';
import type { Town } from '../town';
import { memberSeenBy } from './account';

export const markOf = (town: Town, userId: string, fileId: number): FileMark => {
  const id = `${userId}-${fileId}`;
  // A file without a mark yields a blank one that is not stored, so a caller who changes it has to
  // add it to the table.
  return town.fileMarks.get(id) ?? { id, userId, fileId };
};

const reviewsOf = (town: Town, file: StudyFile) =>
  town.fileReviews.filter(({ fileId }) => fileId === file.id);

export function fileSeenBy(town: Town, file: StudyFile, userId?: string): LearningContentFile {
  const { categoryIds: _, ...told } = file;
  const reviews = reviewsOf(town, file);
  // Starts at 0, so no reviews are no error; the score is then undefined instead of a division by
  // zero.
  const sum = reviews.reduce((total, { score }) => total + score, 0);
  // Without a user there is no mark, and userFile stays undefined.
  const mark = userId ? markOf(town, userId, file.id) : undefined;
  const drawn = `/servers/learningcontent/file/${file.id}`;
  return {
    ...told,
    url: `${drawn}/file.pdf`,
    companyLogo: `${drawn}/cover.svg`,
    previewImages: [1, 3, 5].map((page) => ({ fileUrl: `${drawn}/pages/${page}` })),
    score: reviews.length ? sum / reviews.length : undefined,
    reviewCount: reviews.length,
    userFile: mark && {
      isPurchased: !!mark.purchase,
      isBookmark: !!mark.bookmark,
      isCart: !!mark.cart,
      didReview: reviews.some((review) => review.userId === userId),
    },
  };
}

export function reviewSeenBy(
  town: Town,
  { userId, score, ment, createdAt }: FileReview,
  viewerId?: string,
): LearningContentReview {
  // The author's account must still be in the table, since memberSeenBy reads it without a check.
  return { user: memberSeenBy(town, town.members.get(userId)!, viewerId), score, ment, createdAt };
}

/** As its own page shows it, the newest reviews first. */
export const wholeFileSeenBy = (town: Town, file: StudyFile, userId?: string) => ({
  ...fileSeenBy(town, file, userId),
  reviews: reviewsOf(town, file)
    .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map((review) => reviewSeenBy(town, review, userId)),
});
