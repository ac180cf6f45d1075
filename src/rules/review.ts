import type { LessonMatching } from '@/records/matching';
import type { LessonReview, ReviewHiddenType } from '@/records/review';
import { addDays, type DateValue, parseDate } from '@/utils/date';
import { type Id, sameId } from '@/utils/ids';

const MINIMUM_FEE = 80_000;
const DAYS_BEFORE_REVIEW = 14;
const DAYS_TO_CHANGE = 90;
const DAY = 86_400_000;

type Maybe<Value> = Value | null | undefined;

/** The limit itself still counts as within the 90 days. */
export function isWithin90Days(dateTime: DateValue): boolean {
  const date = parseDate(dateTime);
  return !!date && Date.now() <= addDays(date, DAYS_TO_CHANGE).getTime();
}

/** The limit itself counts as past the 14 days; a lesson without a date has not passed them. */
export function checkNotPastTwoWeeks(firstLessonDate: DateValue): boolean {
  const date = parseDate(firstLessonDate);
  return !date || Date.now() < addDays(date, DAYS_BEFORE_REVIEW).getTime();
}

export const checkReviewModifyAvailable = (review: Maybe<Pick<LessonReview, 'createdAt'>>) =>
  isWithin90Days(review?.createdAt);

export function checkShowMatchingReviewButton(matching: Maybe<LessonMatching>): boolean {
  if (!matching?.completedAt || matching.lessonType === 'demo_class') return false;
  if ((matching.lessonFee ?? 0) < MINIMUM_FEE) return false;
  return !matching.review || isWithin90Days(matching.review.createdAt);
}

export type ReviewState = 'alreadyWrite' | 'needTwoWeeks' | 'canWrite';

export function checkReviewState(
  matching: Maybe<LessonMatching>,
  review?: Maybe<LessonReview>,
): ReviewState {
  if (review || matching?.review) return 'alreadyWrite';
  return checkNotPastTwoWeeks(matching?.firstLessonDate) ? 'needTwoWeeks' : 'canWrite';
}

export const checkCanWriteReview = (
  matching: Maybe<LessonMatching>,
  review?: Maybe<LessonReview>,
) => checkReviewState(matching, review) === 'canWrite';

/** Whether all that the member can write now is a change of what was written before. */
export function onlyChangesReviews(matchings: readonly LessonMatching[]): boolean {
  const writable = matchings.filter(({ canWriteReview }) => canWriteReview);
  return writable.length > 0 && writable.every(({ review }) => review);
}

export const TOO_EARLY_TO_REVIEW = '첫 수업일로부터 14일이 지나야 후기를 남길 수 있어요.';

/** Why no review can be written or changed. */
export interface ReviewRefusal {
  message: string;
  /** The member's own review was taken from the public. */
  isWithheld?: boolean;
}

export const CLOSED_TO_REVIEWS: ReviewRefusal = {
  message: '후기 작성이 불가능한 소개서입니다.',
};
const WITHHELD: Partial<Record<ReviewHiddenType, string>> = {
  temp_delete: '권리침해 소지로 게시가 임시 중단된 후기는\n수정이 불가능합니다.',
  temp_hidden: '권리침해 소지로 방송통신위원회 심의 대기중인 후기는\n수정이 불가능합니다.',
  real_delete: '권리침해 소지로 영구삭제된 후기는 수정이 불가능합니다.',
};

export function refusalOfHidden(hiddenType: ReviewHiddenType): ReviewRefusal {
  const message = WITHHELD[hiddenType];
  return message ? { message, isWithheld: true } : CLOSED_TO_REVIEWS;
}

/** Why a press on the review button of a class opens no form; nothing where it does. */
export function refusalOfClass(matching: Maybe<LessonMatching>): ReviewRefusal | undefined {
  const { canWriteReview, firstLessonDate, review } = matching ?? {};
  if (!canWriteReview && checkNotPastTwoWeeks(firstLessonDate)) {
    return { message: TOO_EARLY_TO_REVIEW };
  }
  if (review?.hiddenType) return refusalOfHidden(review.hiddenType);
  return canWriteReview || review ? undefined : CLOSED_TO_REVIEWS;
}

export type ReviewUnavailableReason = 'before_14days' | ReviewHiddenType | 'unknown';

/** Why none of the classes lets the member write a review; nothing where there is no reason. */
export function getReviewUnavailableReason(
  classes: readonly { matching?: Maybe<LessonMatching> }[],
): ReviewUnavailableReason | undefined {
  if (classes.some(({ matching }) => checkNotPastTwoWeeks(matching?.firstLessonDate))) {
    return 'before_14days';
  }
  if (classes.length > 1) return 'unknown';
  const review = classes[0]?.matching?.review;
  return review?.hiddenType || (checkReviewModifyAvailable(review) ? 'unknown' : undefined);
}

interface BlurredReview {
  offer?: {
    doneMyReview?: boolean;
    tutor?: { user?: { isBlack?: boolean; deletedAt?: string } };
  };
}

/**
 * Students and parents see what a tutor wrote about them once they have reviewed that tutor, or
 * when the tutor can no longer be reviewed.
 */
export function checkBlurReview(
  { offer }: BlurredReview,
  viewerId: Maybe<Id>,
  ownerId: Maybe<Id>,
  viewerRole: Maybe<string>,
): boolean {
  if (!sameId(viewerId, ownerId) || viewerRole === 'tutor') return false;
  const tutor = offer?.tutor?.user;
  return !tutor?.isBlack && !tutor?.deletedAt && !offer?.doneMyReview;
}

/** Unlike every other rule, this one reads a date without a time as midnight UTC. */
export const isFromOneDayBeforeTargetDateAndAfter = (dateTime: string) =>
  Date.parse(dateTime) - Date.now() <= DAY;

interface Deal {
  classId?: Id;
  class_?: { id?: Id };
  offerId?: Id;
  offer?: { id?: Id };
}

/** A class makes the deal; without one the consultation does. */
export const isSameDeal = (listed: Deal, { class_, classId, offer, offerId }: Deal) =>
  listed.class_
    ? sameId(listed.class_.id, class_?.id ?? classId)
    : sameId(listed.offer?.id ?? listed.offerId, offer?.id ?? offerId);
