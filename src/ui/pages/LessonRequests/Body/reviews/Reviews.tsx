/*
 * Lists the reviews tutors left on a request, under a title that explains itself. For each review
 * it works out whether the viewer may change it and whether it must be blurred, and leaves the
 * drawing to `ReviewItem`. Positions travel upwards in two parts, the section's and the sought
 * review's, while `OpenReviewFormPage` serves both the menu and the blurred form.
 */
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import { checkBlurReview, checkReviewModifyAvailable } from '@/rules/review';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { Section } from '@/ui/components/layout/Section';
import { RowNet } from '@/ui/components/lists/RowNet';
import { type Id, sameId } from '@/utils/ids';

import { type BodyTooltips, holds } from '../tooltips';
import { ReviewItem } from './ReviewItem';
import { ExplainedTitle } from './Temperatures';

interface Props {
  request: LessonRequest;
  tips: BodyTooltips;
  reviewID?: Id;
  OpenReviewFormPage: (offerId?: Id, classId?: Id, review?: LessonReview) => void;
  /** Told the top of the section, and within it that of the review to bring into view. */
  onSectionPosition: (y: number) => void;
  /**
   * Handed to each item as `setPosition`; the item whose id matches `reviewID` is the one that
   * calls it.
   */
  onReviewPosition: (y: number) => void;
}

/** What tutors wrote about the requester. */
export function Reviews({ request, tips, reviewID, OpenReviewFormPage, ...positions }: Props) {
  // A visitor without a login is allowed, so `user` may be undefined and the comparisons below
  // have to take that.
  const { user } = useLoginUser({ required: false });
  // A missing list and an empty one both give no section, so no position is reported either.
  if (!request.reviews?.length) return null;

  // Gives the handler for the menu, or undefined, which keeps the menu away. Two conditions must
  // hold: the viewer is the tutor of the review's offer, and the rules still allow a change.
  const changeOf = (review: LessonReview) => {
    const isMine = sameId(review.offer?.tutor?.user?.id, user?.id);
    if (!isMine || !checkReviewModifyAvailable(review)) return undefined;
    return {
      onModifyPress() {
        // Looked up on the press. Without an offer id there is nothing to open the form for, and
        // the press does nothing.
        const offerId = review.offer?.id;
        if (offerId) OpenReviewFormPage(offerId, review.classId, review);
      },
    };
  };
  // The key falls back to the index for a review without an id. The index also keeps the dividing
  // line off the first review.
  return (
    <Section
      level={1}
      ref={holds(tips, 'reviews')}
      onLayout={({ nativeEvent }) => positions.onSectionPosition(nativeEvent.layout.y)}
    >
      <ExplainedTitle tips={tips} name="reviews">
        후기
      </ExplainedTitle>
      {request.reviews.map((review, index) => (
        <RowNet key={review.id ?? index} row={review}>
          <ReviewItem
            style={index > 0 && styles.next}
            review={review}
            tutor={review.offer?.tutor}
            matching={review.offer?.matching}
            isMyReview={changeOf(review)}
            blurReview={checkBlurReview(review, user?.id, request.user?.id, user?.userRole)}
            OpenReviewFormPage={OpenReviewFormPage}
            setPosition={positions.onReviewPosition}
            reviewID={reviewID}
          />
        </RowNet>
      ))}
    </Section>
  );
}

/**
 * The margin of -16 and the padding of 16 cancel out for the content, while the border on top
 * stretches 16 further on both sides.
 */
const styles = {
  next: Style({ mx: -16, px: 16, pt: 16, mt: 4, bt: 1, bColor: Color.Grayscale_2 }),
};
