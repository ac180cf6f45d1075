import type { SafePlaceDetail, SafePlaceReview } from '@/records/safePlace';
import { LessonApiService } from '@/services/LessonApiService';
import type { ServiceResult } from '@/services/serverApi';
import { type Id, sameId } from '@/utils/ids';
import { withOwnChanges } from '@/utils/ownChanges';

import { places } from '../records';

export type WrittenPlaceReview = Required<
  Pick<SafePlaceReview, 'userId' | 'score' | 'visitDate' | 'feature'>
> &
  Pick<SafePlaceReview, 'comment' | 'images'>;

/** The place with a review that the server has stored, and what that does to its average. */
function withReview(place: SafePlaceDetail, review: SafePlaceReview): Partial<SafePlaceDetail> {
  const { myReview, reviews = [], score = 0, reviewCount = 0 } = place;
  const given = review.score ?? 0;
  if (!myReview) {
    return {
      myReview: review,
      reviews: [review, ...reviews],
      score: (score * reviewCount + given) / (reviewCount + 1),
      reviewCount: reviewCount + 1,
    };
  }
  return {
    myReview: review,
    reviews: reviews.map((one) => (sameId(one.id, review.id) ? review : one)),
    score: reviewCount
      ? (score * reviewCount - (myReview.score ?? 0) + given) / reviewCount
      : score,
  };
}

/** Whether the server has by now what was sent after it had the review `before`. */
function isStored(
  stored: SafePlaceReview | undefined,
  written: WrittenPlaceReview,
  before?: SafePlaceReview,
): boolean {
  const old = new Set(before?.images?.map(({ fileUrl }) => fileUrl));
  // The server gives a new picture an address of its own.
  const picturesOf = ({ images = [] }: Pick<SafePlaceReview, 'images'>) =>
    images.map(({ fileUrl }) => (old.has(fileUrl) ? fileUrl : 'new')).join(' ');
  return (
    !!stored &&
    stored.score === written.score &&
    stored.visitDate === written.visitDate &&
    (stored.comment ?? '') === (written.comment ?? '') &&
    String(stored.feature) === String(written.feature) &&
    picturesOf(stored) === picturesOf(written)
  );
}

/** Where the answer to a review got lost, and whether that was the first one of the member. */
const inDoubt = new Map<string, boolean>();

/** What the server has by now; without an answer the doubt stays, and the client has said so. */
async function learnPlace(placeId: Id, userId: string): Promise<boolean> {
  const { isSuccess, item } = await LessonApiService.GetSafeTutoringPlaceDetail(userId, placeId);
  if (isSuccess && item) places.put(item);
  return isSuccess;
}

/**
 * Writes what a member thinks of a place, or writes it anew: nobody has two reviews of one. After a
 * lost answer the server is asked what it has, before anything is sent again; and for a review that
 * is changed, since another device may have changed it after the form was `opened`.
 */
export async function savePlaceReview(
  placeId: Id,
  form: WrittenPlaceReview,
  opened?: Partial<WrittenPlaceReview>,
): Promise<ServiceResult<{ isFirst: boolean }>> {
  const name = `${form.userId} ${placeId}`;
  const held = () => places.get(placeId)?.myReview;
  const before = held();
  const isFirst = inDoubt.get(name) ?? !before;
  const unknown = { isSuccess: false, isUnanswered: true };
  if ((opened || inDoubt.has(name)) && !(await learnPlace(placeId, form.userId))) return unknown;
  const written = opened ? withOwnChanges(form, opened, held()) : form;
  if (inDoubt.delete(name) && isStored(held(), written, before))
    return { isSuccess: true, isFirst };

  const review = { ...written, placeId: Number(placeId) };
  const id = held()?.id;
  const answer = id
    ? await LessonApiService.ModifyReviewSafeTutoringPlace({ id, ...review })
    : await LessonApiService.ReviewSafeTutoringPlace(review);
  if (answer.isUnanswered) {
    inDoubt.set(name, isFirst);
    if (!(await learnPlace(placeId, written.userId))) return unknown;
    inDoubt.delete(name);
    return isStored(held(), written, before) ? { isSuccess: true, isFirst } : answer;
  }
  const { isSuccess, review: stored } = answer;
  if (!isSuccess || !stored) return { ...answer, isSuccess: false };
  places.change(placeId, (place) => withReview(place, stored));
  return { isSuccess, isFirst };
}
