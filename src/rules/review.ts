import type { LessonMatching } from '@/records/matching';
import type { LessonReview, ReviewHiddenType } from '@/records/review';
import { addDays, type DateValue, parseDate } from '@/utils/date';
import { type Id, sameId } from '@/utils/ids';

const MINIMUM_FEE = 80_000;
const DAYS_BEFORE_REVIEW = 14;
const DAYS_TO_CHANGE = 90;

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

/** Lessons that are no trial, and worth enough in their first month. */
export const isWorthReview = ({ lessonType }: LessonMatching, fee = 0) =>
  lessonType !== 'demo_class' && fee >= MINIMUM_FEE;

/** A student or parent gets something back for the review, unless that was refused. */
export const earnsReviewBenefit = (matching: LessonMatching) =>
  isWorthReview(matching, matching.rewardLessonFee) &&
  !matching.reviewPaymentState?.includes('reject');

export function checkShowMatchingReviewButton(matching: Maybe<LessonMatching>): boolean {
  if (!matching?.completedAt || !isWorthReview(matching, matching.lessonFee)) return false;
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

/** Why no review can be written or changed. */
export interface ReviewRefusal {
  reason: 'tooEarly' | 'withheld' | 'closed';
  message: string;
}

const TOO_EARLY: ReviewRefusal = {
  reason: 'tooEarly',
  message: '첫 수업일로부터 14일이 지나야 후기를 남길 수 있어요.',
};
const WITHHELD: Record<ReviewHiddenType, string> = {
  temp_delete: '권리침해 소지로 게시가 임시 중단된 후기는\n수정이 불가능합니다.',
  temp_hidden: '권리침해 소지로 방송통신위원회 심의 대기중인 후기는\n수정이 불가능합니다.',
  real_delete: '권리침해 소지로 영구삭제된 후기는 수정이 불가능합니다.',
};

const closed = (isTutor: boolean): ReviewRefusal => ({
  reason: 'closed',
  message: `후기 작성이 불가능한 ${isTutor ? '공고 입니다.' : '소개서입니다.'}`,
});

/**
 * What the member wrote about a deal. A consultation with several classes has a review for each.
 */
export const ownReviewOf = ({ review, class_, offer }: LessonMatching): LessonReview | undefined =>
  review ?? (class_ ? undefined : offer?.review);

/** The member's own review was taken from the public, and stays as it is. */
export function refusalOfWithheld(
  review: LessonReview | undefined,
  isTutor: boolean,
): ReviewRefusal | undefined {
  if (!review?.hiddenType) return undefined;
  const message = WITHHELD[review.hiddenType] as string | undefined;
  return message ? { reason: 'withheld', message } : closed(isTutor);
}

/** Where the server leaves it open, the dates decide. */
const isWritable = ({ canWriteReview, firstLessonDate, review }: LessonMatching) =>
  canWriteReview ||
  (review
    ? checkReviewModifyAvailable(review)
    : canWriteReview == null && !checkNotPastTwoWeeks(firstLessonDate));

export interface ReviewStep {
  /** On the button. */
  title: '후기 남기기' | '후기 수정';
  /** Those of the deals whose review can be written or changed now. */
  deals: LessonMatching[];
  /** Why there are none. */
  refusal?: ReviewRefusal;
}

/**
 * Whether the member may review the other side of these deals: what the button says, and what a
 * press leads to. Without an answer there is no button.
 */
export function reviewStep(
  deals: readonly LessonMatching[],
  isTutor: boolean,
): ReviewStep | undefined {
  const offered = deals
    .map((deal) => ({ ...deal, review: ownReviewOf(deal) }))
    .filter(
      (deal) =>
        // For other deals the flag may be the app's own, which knows nothing of trials and fees.
        (deal.class_ && deal.canWriteReview) ||
        checkShowMatchingReviewButton(deal) ||
        // A trial shares the offer, and so the review, with the lessons after it.
        (isWorthReview(deal, deal.lessonFee) && checkReviewModifyAvailable(deal.review)),
    );
  if (!offered.length) return undefined;
  const writable = offered.filter(isWritable);
  const isChange = (writable.length ? writable : offered).every(({ review }) => review);
  const reason = getReviewUnavailableReason(offered.map((matching) => ({ matching })));
  const refusal = reason === 'before_14days' ? TOO_EARLY : closed(isTutor);
  return {
    title: isChange ? '후기 수정' : '후기 남기기',
    deals: writable,
    refusal: writable.length ? undefined : refusal,
  };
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
